import { atom, type Atom } from 'jotai';

import { StateAtoms, store } from '../../state';
import { pickedByNow } from '../files/onePicker';
import { ask } from '../overlays/ask';
import { tell } from '../overlays/tell';
import { holdRestart, mayLeave, until } from '../unfinished';
import { leaveUnsaved } from './unsent';

/**
 * What somebody writes. It belongs to the place for which it is written, not to the screen that shows it: it outlives that
 * one, and only the service's yes takes it away.
 */
export interface Writing<Form> {
  written: Atom<Form>;
  /** What of it is on its way. */
  sending: Atom<Form | null>;
  write: (next: (now: Form) => Form) => void;
  /**
   * Runs `work` with what is written by now; it tells whether the service has it, and so does this. What a nervous finger
   * sends a second time is dropped. Whoever has written on meanwhile and sends that too has it sent next.
   */
  send: (work: (sent: Form) => Promise<boolean>) => Promise<boolean>;
}

/** Unsent words, each with the function that lets a restart come once they are gone. */
const unsent = new Map<object, () => void>();
/** How much has been sent and not answered yet. */
let onTheWay = 0;

/** `isEmpty` tells that the writer would miss nothing of a form. */
export function createWriting<Form>(blank: Form, isEmpty: (form: Form) => boolean): Writing<Form> {
  const written = atom(blank);
  const sending = atom<Form | null>(null);
  let last = Promise.resolve(false);
  return {
    written,
    sending,
    write(next) {
      const form = next(store.get(written));
      store.set(written, () => form);
      if (isEmpty(form)) {
        unsent.get(written)?.();
        unsent.delete(written);
      } else if (!unsent.has(written)) unsent.set(written, holdRestart());
    },
    async send(work) {
      if (store.get(sending) === store.get(written)) return false;
      const release = holdRestart();
      onTheWay += 1;
      const take = () => store.set(sending, () => store.get(written));
      take();
      const before = last.catch(() => false);
      const mine = before.then(async () => {
        await pickedByNow();
        take();
        return work(store.get(written));
      });
      last = mine;
      return mine.finally(() => {
        release();
        onTheWay -= 1;
        if (last === mine) store.set(sending, null);
      });
    },
  };
}

/** One for each place, such as "post 12", made when it is first asked for. A place that was known by another name keeps its own. */
export function atPlaces<Held extends object>(create: () => Held) {
  const all = new Map<string, Held>();
  const at = (place: string, before?: string | Held): Held => {
    const held = all.get(place) ?? (typeof before === 'string' ? at(before) : (before ?? create()));
    all.set(place, held);
    return held;
  };
  return at;
}

/**
 * To be asked right before what a person has chosen starts the script anew: forms, drafts and half-written comments end with
 * it.
 */
export async function mayStartAnew() {
  // What is still being sent may arrive: people wait for that answer, and may go on meanwhile.
  if (onTheWay > 0) tell('unsent_wait');
  await until(() => onTheWay === 0);
  const isBegun = unsent.size > 0 || store.get(StateAtoms.SpacesAtom.continueWriting) !== null;
  const said = new Set<string>();
  return (await mayLeave(said)) && (!isBegun || said.has(leaveUnsaved.title) || ask(leaveUnsaved));
}
