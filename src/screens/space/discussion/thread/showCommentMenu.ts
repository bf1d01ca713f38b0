import { showMenu } from '../../../../components/QuorvelDesign';
import { commentAction, copyComment, plainWordsOf } from '../../../../components/shared/comments/menu';
import { navigate } from '../../../../services/navigation/QuorvelNavigationModule';
import { StateAtoms, store } from '../../../../state';
import type { ChatResponseDto } from '../../../../wire/records/chats';
import type { CommentActions } from './actions';

const { SpacesAtom, UserAtom } = StateAtoms;

/** What somebody may do with a comment. */
export function showCommentMenu(comment: ChatResponseDto, { answer, edit, remove }: CommentActions) {
  const { id, author, content } = comment;
  const space = store.get(SpacesAtom.selectedSpace);
  const isMine = author?.id === store.get(UserAtom.state)?.id;
  const words = plainWordsOf(content);
  showMenu([
    words !== '' &&
      commentAction('Word_Copy', 'IC_CONTENTS_COPY', () => void copyComment(words, 'F040_010_toast_copied')),
    commentAction('Word_Reply', 'IC_STATE_UNREAD_MEDIUM_ACTIVE', () => answer(id)),
    isMine && words !== '' && commentAction('actionSheet_button_edit', 'IC_CONTENTS_EDIT', () => edit(comment)),
    (isMine || space?.isAdmin === true) &&
      commentAction('actionSheet_data_2_delete', 'IC_CONTENTS_DELETE_RED', () => remove(comment)),
    !isMine &&
      commentAction('actionSheet_data_2_title_report', 'IC_CONTENTS_REPORT_MEDIUM_ACTIVE', () =>
        navigate('MyContactQuorvelScreen', { spaceId: space?.id, chatId: id }),
      ),
  ]);
}
