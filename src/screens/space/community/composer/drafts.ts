import { createForms } from '../../../../services/writing/useForm';
import { StateAtoms, store } from '../../../../state';
import type { ComposerForm } from '../../../../state/SpacesAtom';

const { continueWriting } = StateAtoms.SpacesAtom;

/** Posts that were refused after the composer had closed. They are offered as drafts, one after the other. */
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

/** The edits of posts. */
export const edits = createForms<ComposerForm>();
