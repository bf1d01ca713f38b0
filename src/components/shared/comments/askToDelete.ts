import type { TextKey } from '../../../i18n';
import { ask } from '../../../services/overlays/ask';
import { PolicyValue } from '../../../wire/limits';

/** Asks before a comment is deleted. One's own vanishes without a trace while it is fresh. */
export function askToDelete(isMine: boolean, createdAt: string, title: TextKey = 'dialog_delete_chat_title') {
  const isFresh = isMine && Date.now() - Date.parse(createdAt) <= PolicyValue.CHAT_DELETION_TIME_LIMIT;
  return ask({
    title,
    text: isFresh ? 'dialog_content_delete_chat_all' : 'dialog_delete_chat_content',
    action: 'Word_Delete',
    isDanger: true,
  });
}
