import { showMenu } from '../../../../components/QuorvelDesign';
import { askToDelete } from '../../../../components/shared/comments/deletion';
import { commentAction, copyComment, plainWordsOf } from '../../../../components/shared/comments/menu';
import { navigate } from '../../../../services/navigation/QuorvelNavigationModule';
import type { LectureChatDto } from '../../../../wire/records/lectureChats';
import type { ThreadActions } from './threadActions';

interface Options {
  comment: LectureChatDto;
  isMine: boolean;
  isPinned: boolean;
  isAdmin: boolean;
  isLecturer: boolean;
  actions: Pick<ThreadActions, 'pin' | 'remove'>;
  answer: (id: number) => void;
  edit: (comment: LectureChatDto) => void;
}

/** What somebody may do with a comment on a content. */
export function showChatOptions({ comment, isMine, isPinned, isAdmin, isLecturer, actions, answer, edit }: Options) {
  const { id, content, author, courseId, lectureId } = comment;
  const words = plainWordsOf(content);
  const remove = async () => {
    if (await askToDelete(comment, 'F040_010_modal_delete_title')) await actions.remove(comment);
  };
  const report = () =>
    navigate('MyContactQuorvelScreen', { spaceId: courseId, contentId: lectureId, authorId: author.id });
  showMenu([
    words !== '' &&
      commentAction('Word_Copy', 'IC_CONTENTS_COPY', () => void copyComment(words, 'E040_060_toast_message_copied')),
    commentAction('Word_Reply', 'IC_STATE_UNREAD_MEDIUM_ACTIVE', () => answer(id)),
    isMine && words !== '' && commentAction('Word_Edit', 'IC_CONTENTS_EDIT', () => edit(comment)),
    (isAdmin || isLecturer) &&
      commentAction(
        isPinned ? 'Word_Unpin' : 'Word_Pin',
        'IC_CONTENTS_PIN',
        () => void actions.pin(comment, !isPinned),
      ),
    !isMine && commentAction('Word_Report', 'IC_CONTENTS_REPORT_MEDIUM_ACTIVE', report),
    (isMine || isAdmin) && commentAction('Word_Delete', 'IC_CONTENTS_DELETE_RED', () => void remove()),
  ]);
}
