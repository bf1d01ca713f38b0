import type { TextKey } from '../../../i18n';
import { getDataFromQuill } from '../../../services/text/richText';
import { LectureType } from '../../../wire/contents';

const written: LectureType[] = [LectureType.Note, LectureType.Url, LectureType.ZoomExternal];

/** Whether a phone can write contents of this kind; the others are made on the desktop. */
export const isWrittenHere = (kind: LectureType) => written.includes(kind);

/** Why a content can't be opened in the editor. */
export function whyNotWritable(kind: LectureType, description: string): TextKey | undefined {
  if (!isWrittenHere(kind)) return 'F010_text_only_desktop';
  return getDataFromQuill(description).codeTexts ? 'post_cannot_edit_with_formula_or_codeblock' : undefined;
}
