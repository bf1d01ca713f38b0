import { ActionSheet, type MenuProps } from '../../../../components/QuorvelDesign';
import { t, type TextKey } from '../../../../i18n';
import { picture, type DrawingName } from '../../../../pictures';
import { copyText } from '../../../../platform/clipboard';
import { navigate } from '../../../../services/navigation/QuorvelNavigationModule';
import { RootViewManager } from '../../../../services/overlays/RootViewManager';
import { tell } from '../../../../services/overlays/tell';
import { getDataFromQuill } from '../../../../services/text/richText';
import { StateAtoms, store } from '../../../../state';
import type { ChatResponseDto } from '../../../../wire/records/chats';
import type { CommentActions } from './actions';

const { SpacesAtom, UserAtom } = StateAtoms;

async function copy(text: string) {
  await copyText(text);
  tell('F040_010_toast_copied', 'complete');
}

const row = (title: TextKey, src: DrawingName, onPress: () => void): MenuProps => ({
  title: { value: t(title), bold: 'bold' },
  icon: { src: picture(src) },
  onPress,
});

/** What somebody may do with a comment. A text with formulas or code can't be copied or edited as plain text. */
export function showCommentMenu(comment: ChatResponseDto, { answer, edit, remove }: CommentActions) {
  const { id, author, content } = comment;
  const space = store.get(SpacesAtom.selectedSpace);
  const isMine = author !== null && author.id === store.get(UserAtom.state)?.id;
  const { plainTexts, codeTexts, formulaTexts } = getDataFromQuill(content);
  const isPlain = plainTexts !== '' && !codeTexts && formulaTexts.length === 0;
  const rows = [
    isPlain && row('Word_Copy', 'IC_CONTENTS_COPY', () => void copy(plainTexts)),
    row('Word_Reply', 'IC_STATE_UNREAD_MEDIUM_INACTIVE', () => answer(id)),
    isMine && isPlain && row('actionSheet_button_edit', 'IC_CONTENTS_EDIT', () => edit(id)),
    (isMine || space?.isAdmin === true) &&
      row('actionSheet_data_2_delete', 'IC_CONTENTS_DELETE_RED', () => remove(comment)),
    !isMine &&
      row('actionSheet_data_2_title_report', 'IC_CONTENTS_REPORT_MEDIUM_INACTIVE', () =>
        navigate('MyContactQuorvelScreen', { spaceId: space?.id, chatId: id }),
      ),
  ];
  RootViewManager.showRootView(<ActionSheet actionList={[{ data: rows.filter((one) => one !== false) }]} />);
}
