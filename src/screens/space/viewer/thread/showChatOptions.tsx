import { ActionSheet, type MenuProps } from '../../../../components/QuorvelDesign';
import { askToDelete } from '../../../../components/shared/comments/askToDelete';
import { t, type TextKey } from '../../../../i18n';
import { picture, type DrawingName } from '../../../../pictures';
import { copyText } from '../../../../platform/clipboard';
import { navigate } from '../../../../services/navigation/QuorvelNavigationModule';
import { RootViewManager } from '../../../../services/overlays/RootViewManager';
import { tell } from '../../../../services/overlays/tell';
import { getDataFromQuill } from '../../../../services/text/richText';
import type { LectureChatDto } from '../../../../wire/records/lectureChats';
import type { ThreadActions } from './useLectureThread';

interface Options {
  comment: LectureChatDto;
  isMine: boolean;
  isPinned: boolean;
  isAdmin: boolean;
  isLecturer: boolean;
  actions: Pick<ThreadActions, 'pin' | 'remove'>;
  answer: (id: number) => void;
  edit: (id: number) => void;
}

async function copy(text: string) {
  await copyText(text);
  tell('E040_060_toast_message_copied', 'complete');
}

const row = (title: TextKey, src: DrawingName, onPress: () => void): MenuProps => ({
  title: { value: t(title), bold: 'bold' },
  icon: { src: picture(src) },
  onPress,
});

/** What somebody may do with a comment on a content. */
export function showChatOptions({ comment, isMine, isPinned, isAdmin, isLecturer, actions, answer, edit }: Options) {
  const { id, content, attachments, author, createdAt, courseId, lectureId } = comment;
  const isText = !attachments?.length;
  const remove = async () => {
    if (await askToDelete(isMine, createdAt, 'F040_010_modal_delete_title')) await actions.remove(id);
  };
  const report = () =>
    navigate('MyContactQuorvelScreen', { spaceId: courseId, contentId: lectureId, authorId: author.id });
  const rows = [
    isText && row('Word_Copy', 'IC_CONTENTS_COPY', () => void copy(getDataFromQuill(content).plainTexts)),
    row('Word_Reply', 'IC_STATE_UNREAD_MEDIUM_INACTIVE', () => answer(id)),
    isMine && isText && row('Word_Edit', 'IC_CONTENTS_EDIT', () => edit(id)),
    (isAdmin || isLecturer) &&
      row(isPinned ? 'Word_Unpin' : 'Word_Pin', 'IC_CONTENTS_PIN_NOR', () => void actions.pin(comment, !isPinned)),
    !isMine && row('Word_Report', 'IC_CONTENTS_REPORT_MEDIUM_INACTIVE', report),
    (isMine || isAdmin) && row('Word_Delete', 'IC_CONTENTS_DELETE_RED', () => void remove()),
  ];
  RootViewManager.showRootView(<ActionSheet actionList={[{ data: rows.filter((one) => one !== false) }]} />);
}
