import type { TextKey } from '../../../i18n';
import { getDataFromQuill } from '../../../services/text/richText';
import { LectureType } from '../../../wire/contents';
import type { ContentFacts } from '../../../wire/records/contents';
import { Permission } from '../../../wire/spaces';

const written: LectureType[] = [LectureType.Note, LectureType.Url, LectureType.ZoomExternal];

/** Whether a phone can write contents of this kind; the others are made on the desktop. */
export const isWrittenHere = (kind: LectureType) => written.includes(kind);

/** Why somebody can't open a content in the editor. What a participant has made is theirs alone. */
export function whyNotWritable(
  kind: LectureType,
  { lecturer, description }: Pick<ContentFacts, 'lecturer' | 'description'>,
  isLecturer: boolean,
): TextKey | undefined {
  if (!isLecturer && lecturer.role?.permission === Permission.Participant)
    return 'toast_message_error_cannot_edit_participant_content';
  if (!isWrittenHere(kind)) return 'F010_text_only_desktop';
  return getDataFromQuill(description).codeTexts ? 'post_cannot_edit_with_formula_or_codeblock' : undefined;
}
