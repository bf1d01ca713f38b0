import { createSendOnce } from '../../../../services/loading/useSendOnce';
import { createForms } from '../../../../services/writing/useForm';
import { StateAtoms, store } from '../../../../state';
import type { ComposerForm } from '../../../../state/SpacesAtom';
import type { PostResponseCommon } from '../../../../wire/records/posts';

const { continueWriting } = StateAtoms.SpacesAtom;

type Sendings = ReturnType<typeof createSendOnce<PostResponseCommon>>;

/** What went out of a draft before, without an answer, is still known when it is taken up again. */
const sendings = new WeakMap<ComposerForm, Sendings>();
export const sendingsOf = (draft: ComposerForm | null): Sendings =>
  (draft && sendings.get(draft)) ?? createSendOnce<PostResponseCommon>();

/** One draft is offered at a time: those that came back refused while there was another wait behind it. */
const waiting: ComposerForm[] = [];
store.sub(continueWriting, () => {
  if (!store.get(continueWriting)) store.set(continueWriting, waiting.shift() ?? null);
});

export function keepDraft(form: ComposerForm, sending: Sendings) {
  sendings.set(form, sending);
  store.set(continueWriting, form);
}

export function returnDraft(form: ComposerForm, sending: Sendings) {
  sendings.set(form, sending);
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
