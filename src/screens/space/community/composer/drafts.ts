import { createForms } from '../../../../services/writing/useForm';
import { StateAtoms, store } from '../../../../state';
import type { ComposerForm } from '../../../../state/SpacesAtom';

const { continueWriting } = StateAtoms.SpacesAtom;

/** One draft is offered at a time: those that came back refused, which nobody has chosen to keep or to drop, wait behind it. */
const waiting: ComposerForm[] = [];
const returned = new WeakSet<ComposerForm>();
store.sub(continueWriting, () => {
  if (!store.get(continueWriting)) store.set(continueWriting, waiting.shift() ?? null);
});

export function keepDraft(form: ComposerForm) {
  const before = store.get(continueWriting);
  if (before && returned.has(before)) waiting.unshift(before);
  store.set(continueWriting, form);
}

export function returnDraft(form: ComposerForm) {
  returned.add(form);
  if (store.get(continueWriting)) waiting.push(form);
  else store.set(continueWriting, form);
}

/** What is written in posts that are there. */
export const edits = createForms<ComposerForm>();
