import { atom, type Atom } from 'jotai';

import { StateAtoms, store } from '../../state';
import { createLimit } from '../files/createLimit';
import { pickedByNow } from '../files/onePicker';
import { ask, type Question } from '../overlays/ask';
import { tell } from '../overlays/tell';
import { holdRestart, mayLeave, until } from '../unfinished';
import { leaveUnsaved } from './unsent';

/**
 * What somebody is writing: a comment, or the fields of a form. It lives outside the screens, so that nothing is lost when
 * sending fails after the screen has closed.
 */
export interface Writing<Value> {
  written: Atom<Value>;
  /** What is being sent. */
  sending: Atom<Value | null>;
  write: (change: (now: Value) => Value) => void;
  /**
   * Sends by `work`, which gives whether the service has it, and gives the same. A second tap on the send button is dropped,
   * unless something has been written since the first: that is sent next. `part` is what is sent, where that has left
   * `written` already.
   */
  send: (work: (written: Value) => Promise<boolean>, part?: Value) => Promise<boolean>;
}

/** What is written and not sent yet, with the function that releases the restart that waits for it. */
const unsent = new Map<object, () => void>();
/** How much is being sent. */
let unanswered = 0;

/** `isEmpty` tells when nothing would be lost. */
export function createWriting<Value>(blank: Value, isEmpty: (value: Value) => boolean): Writing<Value> {
  const written = atom(blank);
  const sending = atom<Value | null>(null);
  const inTurn = createLimit(1);
  let last: Promise<boolean> | undefined;
  return {
    written,
    sending,
    write(change) {
      const value = change(store.get(written));
      store.set(written, () => value);
      if (isEmpty(value)) {
        unsent.get(written)?.();
        unsent.delete(written);
      } else if (!unsent.has(written)) unsent.set(written, holdRestart());
    },
    async send(work, part) {
      if (store.get(sending) === store.get(written)) return false;
      const take = () => store.set(sending, () => part ?? store.get(written));
      take();
      const release = holdRestart();
      unanswered += 1;
      const mine = inTurn(async () => {
        await pickedByNow();
        // More may have been written until its turn.
        take();
        return work(store.get(written));
      });
      last = mine;
      return mine.finally(() => {
        release();
        unanswered -= 1;
        if (last === mine) store.set(sending, null);
      });
    },
  };
}

/** To be asked before a restart that a person has chosen, such as by signing out: it ends all forms, drafts and comments. */
export async function mayRestart() {
  // What is being sent may still arrive.
  if (unanswered > 0) tell('unsent_wait');
  await until(() => unanswered === 0);
  const isWriting = unsent.size > 0 || store.get(StateAtoms.SpacesAtom.continueWriting) !== null;
  const confirmed = new Set<Question['title']>();
  return (await mayLeave(confirmed)) && (!isWriting || confirmed.has(leaveUnsaved.title) || ask(leaveUnsaved));
}
