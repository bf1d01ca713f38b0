import { useNavigation } from '@react-navigation/native';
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
  /** Runs when it was refused, and nobody has it open any more. */
  wait?: () => void;
}

const untouched = { now: {}, before: {}, lost: [] };
const isSame = (one: object, other: object) => JSON.stringify(one) === JSON.stringify(other);
const isUnchanged = <Fields>({ now, before }: Touched<Fields>) => isSame(now, before);

/** The forms that are open, and which screen shows each: it asks whoever leaves it, so their words hold up nothing else. */
const open = new Map<object, symbol>();

/** What is left in one that nothing leads back to is missed by nobody. */
function createForm<Fields extends object>(isFound = true): Form<Fields> {
  const writing: Writing<Touched<Fields>> = createWriting<Touched<Fields>>(
    untouched,
    (touched) => !isFound || open.has(writing.written) || isUnchanged(touched),
  );
  return { ...writing, saved: atom<Fields | null>(null) };
}

/** What is written in the forms of one kind, for each place. */
export const createForms = <Fields extends object>() => atPlaces(() => createForm<Fields>());

/**
 * The same for what does not exist yet: each gets a form of its own, whatever is still on its way. What was refused behind
 * its writer's back comes to them again with the next.
 */
export function createNewForms<Fields extends object>() {
  const waiting = atPlaces((): Form<Fields>[] => []);
  return (place: string) => {
    const form: Form<Fields> = waiting(place).shift() ?? {
      ...createForm<Fields>(),
      wait: () => void waiting(place).push(form),
    };
    return form;
  };
}

/** Nobody has it open any more: what is on its way stays, as it was sent. */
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
export function useFields<Fields extends object>(start: Fields, place?: Form<Fields>) {
  const [own] = useState(() => createForm<Fields>(false));
  const form = place ?? own;
  const { written, sending, saved, write, send } = form;
  const kept = useAtomValue(saved) ?? start;
  const touched = useAtomValue(written);
  const sent = useAtomValue(sending);
  const isBusy = sent !== null;
  const fields = { ...kept, ...touched.now };

  useEffect(() => {
    const screen = Symbol();
    open.set(written, screen);
    write((now) => now);
    return () => {
      // Phones let it slide out, and it may have been opened again by then.
      if (open.get(written) !== screen) return;
      open.delete(written);
      close(form);
    };
  }, [form, written, write]);

  const navigation = useNavigation();
  useEffect(() => {
    if (!isBusy) return;
    // A frozen screen would hear of no refusal, and ask nobody who leaves it then.
    navigation.setOptions({ freezeOnBlur: false });
    return () => navigation.setOptions({ freezeOnBlur: true });
  }, [isBusy, navigation]);

  return {
    fields,
    isBusy,
    touched,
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
     * `work` gets what is written, and what its writer knows to have stood there; `words` is the same object until somebody
     * writes on. It tells whether the service has it, or what that has by now: this stands until the form has gone, also while
     * it slides out. `onDone` follows, unless something has been written since, or nobody has it open any more.
     */
    save: (
      work: (written: Fields, before: readonly Fields[], words: object) => Promise<Fields | boolean | undefined>,
      onDone?: () => void,
    ) =>
      void send(async (part) => {
        const known = { ...(store.get(saved) ?? start), ...part.before };
        const before = [known, ...part.lost.map((one) => ({ ...known, ...one }))];
        const outcome = await work({ ...(store.get(saved) ?? start), ...part.now }, before, part.now);
        if (!outcome) {
          write((touched) => ({ ...touched, lost: [...touched.lost, part.now] }));
          if (!open.has(written) && !store.get(saved)) form.wait?.();
          return false;
        }
        if (outcome !== true) store.set(saved, outcome);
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
export function useForm<Fields extends object>(start: Fields, place?: Form<Fields>, question?: Question) {
  const form = useFields(start, place);
  return { ...form, close: useUnsent(form.isUnsent, question, form.touched) };
}
