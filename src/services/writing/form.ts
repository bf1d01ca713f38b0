import { atom } from 'jotai';

import { store } from '../../state';
import { onePerKey } from '../../state/onePerKey';
import { createWriting } from './writing';

/** What somebody has changed in a form. */
interface Edits<Fields> {
  /** The fields that they have changed, as they are now. */
  now: Partial<Fields>;
  /** The same fields, as they were before. */
  before: Partial<Fields>;
  /** What was sent and not confirmed: the service may have it all the same. */
  unconfirmed: readonly Partial<Fields>[];
}

const noEdits = { now: {}, before: {}, unconfirmed: [] };
export const isSame = (one: object, other: object) => JSON.stringify(one) === JSON.stringify(other);
const isUnchanged = <Fields>({ now, before }: Edits<Fields>) => isSame(now, before);

/** What is left of the edits once the service has `saved`: those that were made since. */
function editsSince<Fields>({ now, before }: Edits<Fields>, saved: Partial<Fields>): Edits<Fields> {
  const left = { now: { ...now }, before: { ...before, ...saved }, unconfirmed: [] };
  for (const name in saved)
    if (now[name] === saved[name]) {
      delete left.now[name];
      delete left.before[name];
    }
  return left;
}

/**
 * Sends a form, and gives whether the service has it, or the record as it is by now. `before` is what the writer knows to have
 * been there: the record as they found it, and their own versions that were sent and not confirmed.
 */
export type Save<Fields> = (written: Fields, before: readonly Fields[]) => Promise<Fields | boolean | undefined>;

/** The edits of a record. They outlive their screen while they are being sent, and also after that if it fails. */
export function createForm<Fields extends object>() {
  /** The key of the route that shows the form. Its screen asks whoever leaves, so the form itself holds up no restart. */
  let shownBy: string | undefined;
  /** Something new has been saved, and is a record now. */
  let isCreated = false;
  /** The record as the last answer has it, for screens that don't load it again. */
  const saved = atom<Fields | null>(null);
  const { written, sending, write, send } = createWriting<Edits<Fields>>(
    noEdits,
    (edits) => shownBy !== undefined || isUnchanged(edits),
  );

  /** Once no screen shows it, only what is being sent is kept. */
  function tidy() {
    if (shownBy !== undefined) return;
    const sent = store.get(sending);
    write(() => sent ?? noEdits);
    if (!sent) store.set(saved, null);
  }

  return {
    written,
    sending,
    saved,
    /** Something new was refused after its screen had closed. */
    isStranded: () => !isCreated && shownBy === undefined && !store.get(sending) && !isUnchanged(store.get(written)),

    /** Gives the function to be called when the screen has gone. */
    show(screen: string) {
      shownBy = screen;
      write((now) => now);
      return () => {
        // Another screen may have opened the form while this one slid out.
        if (shownBy !== screen) return;
        shownBy = undefined;
        tidy();
      };
    },

    edit: (record: Fields, change: Partial<Fields> | ((now: Fields) => Partial<Fields>)) =>
      write(({ now, before, unconfirmed }) => {
        const next = change instanceof Function ? change({ ...record, ...now }) : change;
        const found = { ...before };
        for (const name in next) if (!(name in now)) found[name] = record[name];
        return { now: { ...now, ...next }, before: found, unconfirmed };
      }),

    /** `onDone` runs if the form is still open and nothing has been changed since. */
    async save(start: Fields, work: Save<Fields>, isSlidingOut: () => boolean, onDone?: () => void) {
      const screen = shownBy;
      const isSaved = await send(async (edits) => {
        const record = store.get(saved) ?? start;
        const found = { ...record, ...edits.before };
        const unconfirmed = edits.unconfirmed.map((sent) => ({ ...found, ...sent }));
        const answer = await work({ ...record, ...edits.now }, [found, ...unconfirmed]);
        if (!answer) {
          // A screen that is sliding out can't show the refusal, so the edits are kept for the next one.
          if (isSlidingOut() && shownBy === screen) shownBy = undefined;
          write((now) => ({ ...now, unconfirmed: [...now.unconfirmed, edits.now] }));
          return false;
        }
        if (answer !== true) {
          store.set(saved, answer);
          isCreated = true;
        }
        write((now) => editsSince(now, edits.now));
        if (shownBy !== undefined && isUnchanged(store.get(written))) onDone?.();
        return true;
      });
      if (isSaved) tidy();
    },
  };
}

export type Form<Fields extends object> = ReturnType<typeof createForm<Fields>>;

/** A form for each key, such as "post 12": whoever opens that again finds there what could not be sent. */
export const createForms = <Fields extends object>() => onePerKey(() => createForm<Fields>());

/**
 * The same for what doesn't exist yet. Each screen gets a new form, also while another one is still being sent; or one that was
 * refused after its screen had closed.
 */
export function createNewForms<Fields extends object>() {
  const all = onePerKey(() => new Set<Form<Fields>>());
  return (key: string) => () => {
    const form = [...all(key)].find(({ isStranded }) => isStranded()) ?? createForm<Fields>();
    all(key).add(form);
    return form;
  };
}
