import { useNavigation, useRoute } from '@react-navigation/native';
import { atom, type PrimitiveAtom } from 'jotai';
import { useEffect, useState } from 'react';

import { store, useAtomValue } from '../../state';
import type { Question } from '../overlays/ask';
import { useUnsent } from './unsent';
import { atPlaces, createWriting, type Writing } from './writing';

/** What people have touched in a form, and what stood in each of those fields before. */
interface Touched<Fields> {
  now: Partial<Fields>;
  before: Partial<Fields>;
  /** What has gone out since, and may have arrived though nobody heard of it. */
  lost: readonly Partial<Fields>[];
}

interface Form<Fields> extends Writing<Touched<Fields>> {
  /** What the service has by now, where the screen doesn't hear of it otherwise. */
  saved: PrimitiveAtom<Fields | null>;
}

/** Where a form is found again; a function gives a fresh one. */
type Place<Fields> = Form<Fields> | (() => Form<Fields>);

const untouched = { now: {}, before: {}, lost: [] };
const isSame = (one: object, other: object) => JSON.stringify(one) === JSON.stringify(other);
const isUnchanged = <Fields>({ now, before }: Touched<Fields>) => isSame(now, before);

/** Each open form with the key of its screen. That screen asks whoever leaves, so the words of an open form hold up no restart. */
const open = new Map<object, string>();

/** Forms of what the service has by now. */
const created = new WeakSet<object>();

function createForm<Fields extends object>(): Form<Fields> {
  const writing: Writing<Touched<Fields>> = createWriting<Touched<Fields>>(
    untouched,
    (touched) => open.has(writing.written) || isUnchanged(touched),
  );
  return { ...writing, saved: atom<Fields | null>(null) };
}

/** What is written in the forms of one kind, for each place. */
export const createForms = <Fields extends object>() => atPlaces(() => createForm<Fields>());

/**
 * The same for what does not exist yet: each new thing gets a form of its own, whatever is still on its way. Somebody has left
 * such a form while it was being sent, and it was refused: its words stand in the next one that they begin.
 */
export function createNewForms<Fields extends object>() {
  const all = atPlaces(() => new Set<Form<Fields>>());
  const isWaiting = ({ written, sending }: Form<Fields>) =>
    !created.has(written) && !open.has(written) && !store.get(sending) && !isUnchanged(store.get(written));
  return (place: string) => () => {
    const form = [...all(place)].find(isWaiting) ?? createForm<Fields>();
    all(place).add(form);
    return form;
  };
}

/** Nobody has the form open any more. What is on its way stays as it was sent; all else goes. */
function close<Fields>(form: Form<Fields>) {
  if (open.has(form.written)) return;
  const sent = store.get(form.sending);
  form.write(() => sent ?? untouched);
  if (!sent) store.set(form.saved, null);
}

/**
 * What somebody writes above a record, or above what a new one begins with. What nobody has touched here follows it: somebody
 * else may change it meanwhile. Whoever leaves it while it is on its way finds it again at its place if it is refused.
 */
export function useFields<Fields extends object>(start: Fields, place?: Place<Fields>) {
  const [own] = useState(() => (place instanceof Function ? place() : createForm<Fields>()));
  const form = place instanceof Function ? own : (place ?? own);
  const { written, sending, saved, write, send } = form;
  const kept = useAtomValue(saved) ?? start;
  const touched = useAtomValue(written);
  const sent = useAtomValue(sending);
  const isBusy = sent !== null;
  const navigation = useNavigation();
  const { key } = useRoute();
  const fields = { ...kept, ...touched.now };

  useEffect(() => {
    open.set(written, key);
    write((now) => now);
    return () => {
      // It may have been opened again, while this screen still slid out.
      if (open.get(written) !== key) return;
      open.delete(written);
      close(form);
    };
  }, [form, written, write, key]);

  useEffect(() => {
    if (!isBusy) return;
    // Somebody looks at the next screen when the form is refused. A frozen one would not know, and let them leave its words.
    navigation.setOptions({ freezeOnBlur: false });
    return () => navigation.setOptions({ freezeOnBlur: true });
  }, [isBusy, navigation]);

  return {
    fields,
    isBusy,
    /** Something in it is neither with the service nor on its way. */
    isUnsent: !isSame(fields, { ...kept, ...sent?.now }),
    edit: (change: Partial<Fields> | ((now: Fields) => Partial<Fields>)) =>
      write(({ now, before, lost }) => {
        const next = change instanceof Function ? change({ ...kept, ...now }) : change;
        const stood = { ...before };
        for (const name in next) if (!(name in now)) stood[name] = kept[name];
        return { now: { ...now, ...next }, before: stood, lost };
      }),
    /**
     * `work` gets what is written, and what its writer knows to have stood there. It tells whether the service has it, or what
     * the service has by now: that stands until the form has gone, also while it slides out. `onDone` follows, unless something
     * has been written since, or nobody has the form open any more.
     */
    save: (
      work: (written: Fields, before: readonly Fields[]) => Promise<Fields | boolean | undefined>,
      onDone?: () => void,
    ) =>
      void send(async (part) => {
        const known = { ...(store.get(saved) ?? start), ...part.before };
        const before = [known, ...part.lost.map((one) => ({ ...known, ...one }))];
        const outcome = await work({ ...(store.get(saved) ?? start), ...part.now }, before);
        if (!outcome) {
          // Somebody has left the form on its way. Refused while their screen still slides out, its words wait all the same.
          const isLeft = navigation.getState()?.routes.every((route) => route.key !== key);
          if (isLeft && open.get(written) === key) open.delete(written);
          write((touched) => ({ ...touched, lost: [...touched.lost, part.now] }));
          return false;
        }
        if (outcome !== true) {
          store.set(saved, outcome);
          created.add(written);
        }
        write(({ now, before }) => {
          // What has been written since stands above what was sent.
          const rest = { now: { ...now }, before: { ...before, ...part.now }, lost: [] };
          for (const name in part.now)
            if (now[name] === part.now[name]) {
              delete rest.now[name];
              delete rest.before[name];
            }
          return rest;
        });
        if (open.has(written) && isUnchanged(store.get(written))) onDone?.();
        return true;
      }).then((isSaved) => isSaved && close(form)),
  };
}

/** A form on a screen of its own, which isn't left by accident before it is sent. */
export function useForm<Fields extends object>(start: Fields, place?: Place<Fields>, question?: Question) {
  const form = useFields(start, place);
  return { ...form, close: useUnsent(form.isUnsent, question) };
}
