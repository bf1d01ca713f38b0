import { atom, type Atom } from 'jotai';

import { store } from '../../state';
import { pickedByNow } from '../files/onePicker';
import { orTell, type Excuse } from '../overlays/tell';
import { hold } from '../unfinished';

interface Kind<Form> {
  blank: Form;
  /** There is nothing in it that its writer would miss. */
  isEmpty?: (form: Form) => boolean;
  /** What is left once the service has taken what was sent: what has been written since. */
  rest?: (now: Form, sent: Form) => Form;
}

/**
 * What somebody writes. It belongs to the place for which it is written, not to the screen that shows it: it outlives that
 * one, and only the service's yes takes it away.
 */
export interface Writing<Form> {
  /** Read it with `useWriting`. */
  written: Atom<Form>;
  isSending: Atom<boolean>;
  write: (next: (now: Form) => Form) => void;
  /** For what its writer gives up. */
  drop: () => void;
  /**
   * Sends it as it is by now, or a part of it, and says why when that fails, wherever its writer is by then. True when
   * the service has it; what a nervous finger sends meanwhile is dropped.
   */
  send: (deliver: (sent: Form) => Promise<unknown>, excuse?: Excuse, partOf?: (now: Form) => Form) => Promise<boolean>;
}

const unsent = new Set<object>();

/** Whether a restart would take words away. */
export const hasUnsentWords = () => unsent.size > 0;

export function createWriting<Form>({
  blank,
  isEmpty = (form) => form === blank,
  rest = (now, sent) => (now === sent ? blank : now),
}: Kind<Form>): Writing<Form> {
  const written = atom(blank);
  const isSending = atom(false);
  let release: (() => void) | undefined;

  function write(next: (now: Form) => Form) {
    const form = next(store.get(written));
    store.set(written, () => form);
    if (isEmpty(form)) {
      unsent.delete(written);
      release?.();
      release = undefined;
    } else {
      unsent.add(written);
      release ??= hold();
    }
  }
  return {
    written,
    isSending,
    write,
    drop: () => write(() => blank),
    async send(deliver, excuse, partOf = (now) => now) {
      if (store.get(isSending)) return false;
      store.set(isSending, true);
      const arrive = hold();
      await pickedByNow();
      const part = partOf(store.get(written));
      const isSent = await orTell(deliver(part), excuse);
      if (isSent) write((now) => rest(now, part));
      store.set(isSending, false);
      arrive();
      return isSent;
    },
  };
}

/** One for each place, such as "post 12", made when it is first asked for. A place that was known by another name keeps its own. */
export function atPlaces<Held>(create: () => Held) {
  const all = new Map<string, Held>();
  const at = (place: string, before?: string): Held => {
    const held = all.get(place) ?? (before === undefined ? create() : at(before));
    all.set(place, held);
    return held;
  };
  return at;
}
