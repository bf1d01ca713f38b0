import { useEffect, useState } from 'react';

import { store, useAtomValue } from '../../state';
import type { Question } from '../overlays/ask';
import { useUnsent } from './unsent';
import { atPlaces, createWriting, type Writing } from './writing';

/** Each of these keeps its words itself: it asks whoever leaves it. */
const open = new Set<object>();

/** What people have touched in a form. */
export function createForm<Fields extends object>() {
  const form: Writing<Partial<Fields>> = createWriting(
    {},
    (touched) => open.has(form) || Object.keys(touched).length === 0,
  );
  return form;
}

/** What is written in the forms of one kind, for each place. */
export const createForms = <Fields extends object>() => atPlaces(createForm<Fields>);

/**
 * What somebody writes above a record, or above what a new one begins with. What nobody has touched here follows it: somebody
 * else may change it meanwhile. Whoever leaves it while it is on its way finds it again at its place if it is refused.
 */
export function useFields<Fields extends object>(kept: Fields, place?: Writing<Partial<Fields>>) {
  // Nothing leads back to it, so that nobody misses what is left in it.
  const [own] = useState(() => createWriting<Partial<Fields>>({}, () => true));
  const form = place ?? own;
  const { written, isSending, write, send } = form;
  const touched = useAtomValue(written);
  const isBusy = useAtomValue(isSending);

  useEffect(() => {
    open.add(form);
    write((now) => now);
    return () => {
      open.delete(form);
      write((now) => (store.get(isSending) ? now : {}));
    };
  }, [form, isSending, write]);

  return {
    fields: { ...kept, ...touched },
    isBusy,
    edit: (change: Partial<Fields> | ((now: Fields) => Partial<Fields>)) =>
      write((now) => ({ ...now, ...(change instanceof Function ? change({ ...kept, ...now }) : change) })),
    /** `work` tells whether the service has it. `onDone` follows, unless something has been written since. */
    save: (work: (fields: Fields) => Promise<boolean>, onDone?: () => void) =>
      void send(async (sent) => {
        const isSaved = await work({ ...kept, ...sent });
        if (!isSaved) return false;
        write((now) => {
          const rest = { ...now };
          // Whoever has left it has written nothing since.
          for (const name in sent) if (now[name] === sent[name] || !open.has(form)) delete rest[name];
          return rest;
        });
        if (Object.keys(store.get(written)).length === 0) onDone?.();
        return true;
      }),
  };
}

/** A form on a screen of its own, which isn't left by accident before it is sent. */
export function useForm<Fields extends object>(kept: Fields, place?: Writing<Partial<Fields>>, question?: Question) {
  const all = useFields(kept, place);
  const isUnsent = !all.isBusy && JSON.stringify(all.fields) !== JSON.stringify(kept);
  return { ...all, isUnsent, close: useUnsent(isUnsent, question) };
}
