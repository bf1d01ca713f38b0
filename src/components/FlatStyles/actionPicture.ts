import { t, type TextKey } from '../../i18n';
import type { BitmapName, DrawingName } from '../../pictures';

interface ActionPicture {
  drawing?: DrawingName;
  bitmap?: BitmapName;
  isRed?: boolean;
}

const drawing = (name: DrawingName): ActionPicture => ({ drawing: name });
const bitmap = (name: BitmapName): ActionPicture => ({ bitmap: name });
const trash: ActionPicture = { bitmap: 'ic_trash_stroke_red50_24', isRed: true };

const pictures: [label: TextKey, picture: ActionPicture][] = [
  ['Word_Announcement', drawing('IC_POST_TYPE_ANNOUNCEMENT_MEDIUM_ACTIVE')],
  ['note', drawing('IC_POST_TYPE_NOTE_MEDIUM_ACTIVE')],
  ['question', drawing('IC_POST_TYPE_QUESTION_MEDIUM_ACTIVE')],
  ['feedback', drawing('IC_POST_TYPE_FEEDBACK_MEDIUM_ACTIVE')],
  ['Word_Report', drawing('IC_CONTENTS_REPORT_MEDIUM_ACTIVE')],
  ['delete', trash],
  ['delete_revise', trash],
  ['Word_Delete', trash],
  ['delete_question', trash],
  ['F010_020_actionSheet_delete', trash],
  ['actionSheet_button_copy', bitmap('copyText')],
  ['copy_question', bitmap('copyText')],
  ['share', bitmap('shareIcon')],
  ['chat_notice_setting', bitmap('IC_COMMON_WHITE_BELL_24x26')],
  ['view_edit_history', bitmap('editHistoryIcon')],
  ['Word_Save_As_Draft', bitmap('editHistoryIcon')],
  ['maintain_saved_account', bitmap('IC_COMMON_GRAY_ACCOUNT_PERSON_20x20')],
  ['remove_saved_account', bitmap('removeAccount')],
];

/** Callers of the older sheet give no pictures: a row's label, in the language of the moment, decides. */
export const actionPicture = (label: string) =>
  pictures.find(([key]) => t(key) === label)?.[1] ?? bitmap('IC_COMMON_GRAY_WRITE_PENCIL_25x25');
