import type { TextKey } from '../../../../i18n';
import { navigate } from '../../../../services/navigation/QuorvelNavigationModule';
import { tell } from '../../../../services/overlays/tell';
import { getDataFromQuill } from '../../../../services/text/richText';
import { LectureType } from '../../../../wire/contents';
import type { ContentReadDto } from '../../../../wire/records/contents';
import { Permission } from '../../../../wire/spaces';

/** The kinds that a phone can write. */
const written: LectureType[] = [LectureType.Note, LectureType.Url, LectureType.ZoomExternal];

function whyNot({ lecturer, lectureType, description }: ContentReadDto, isLecturer: boolean): TextKey | undefined {
  if (!isLecturer && lecturer.role.permission === Permission.Participant)
    return 'toast_message_error_cannot_edit_participant_content';
  if (!written.includes(lectureType)) return 'F010_text_only_desktop';
  return getDataFromQuill(description).codeTexts ? 'post_cannot_edit_with_formula_or_codeblock' : undefined;
}

/** Opens the editor of a content, or says why it can't be edited here. */
export function editContent(content: ContentReadDto, isLecturer: boolean) {
  const refusal = whyNot(content, isLecturer);
  if (refusal) return tell(refusal, 'warning', { target: 'bottomTab' });
  navigate('SpaceCourseworkContentEditorScreen', {
    isEditingFlow: true,
    contentId: content.id,
    contentType: content.lectureType,
  });
}
