import { createForms } from '../../../../services/writing/useForm';
import { StateAtoms, store } from '../../../../state';
import type { ComposerForm } from '../../../../state/SpacesAtom';
import type { PostResponseCommon } from '../../../../wire/records/posts';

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

/** What the composer holds. */
export interface Written {
  /** As it was when its author began; null for a new post. */
  edited: PostResponseCommon | null;
  form: ComposerForm;
}
export const edits = createForms<Written>();
