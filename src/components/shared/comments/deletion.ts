import type { TextKey } from '../../../i18n';
import { ask } from '../../../services/overlays/ask';
import { StateAtoms, store } from '../../../state';
import { PolicyValue } from '../../../wire/limits';

interface Deletable {
  id: number;
  author: { id: number } | null;
  createdAt: string;
}

const isMine = ({ author }: Deletable) => author?.id === store.get(StateAtoms.UserAtom.state)?.id;
/** One's own comment vanishes without a trace while it is fresh. */
const isFresh = (comment: Deletable) =>
  isMine(comment) && Date.now() - Date.parse(comment.createdAt) <= PolicyValue.CHAT_DELETION_TIME_LIMIT;

/** Asks before a comment is deleted. */
export const askToDelete = (comment: Deletable, title: TextKey = 'dialog_delete_chat_title') =>
  ask({
    title,
    text: isFresh(comment) ? 'dialog_content_delete_chat_all' : 'dialog_delete_chat_content',
    action: 'Word_Delete',
    isDanger: true,
  });

/** How a thread looks once the comment is deleted. */
export function withoutComment<One extends Deletable>(comment: One) {
  const trace = { deletedAt: new Date().toISOString(), isDeletedByAdmin: !isMine(comment) };
  const left = isFresh(comment) ? [] : [trace];
  return (all: One[]) =>
    all.flatMap((one) => (one.id === comment.id ? left.map((now) => ({ ...one, ...now })) : [one]));
}
