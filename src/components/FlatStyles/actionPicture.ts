import { t, type TextKey } from '../../i18n';
import type { PictureName } from '../../pictures';

export const TRASH = 'ic_trash_stroke_red50_24';

const pictures: [label: TextKey, picture: PictureName][] = [
  ['Word_Announcement', 'IC_POST_TYPE_ANNOUNCEMENT_MEDIUM_ACTIVE'],
  ['note', 'IC_POST_TYPE_NOTE_MEDIUM_ACTIVE'],
  ['question', 'IC_POST_TYPE_QUESTION_MEDIUM_ACTIVE'],
  ['feedback', 'IC_POST_TYPE_FEEDBACK_MEDIUM_ACTIVE'],
  ['Word_Report', 'IC_CONTENTS_REPORT_MEDIUM_ACTIVE'],
  ['delete', TRASH],
  ['delete_revise', TRASH],
  ['Word_Delete', TRASH],
  ['delete_question', TRASH],
  ['F010_020_actionSheet_delete', TRASH],
  ['actionSheet_button_copy', 'copyText'],
  ['copy_question', 'copyText'],
  ['share', 'shareIcon'],
  ['chat_notice_setting', 'IC_COMMON_WHITE_BELL_24x26'],
  ['view_edit_history', 'editHistoryIcon'],
  ['Word_Save_As_Draft', 'editHistoryIcon'],
  ['maintain_saved_account', 'IC_COMMON_GRAY_ACCOUNT_PERSON_20x20'],
  ['remove_saved_account', 'removeAccount'],
];

/** Callers of the older sheet give no pictures: a row's label, in the language of the moment, decides. */
export const actionPicture = (label: string) =>
  pictures.find(([key]) => t(key) === label)?.[1] ?? 'IC_COMMON_GRAY_WRITE_PENCIL_25x25';
