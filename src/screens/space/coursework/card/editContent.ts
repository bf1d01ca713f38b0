import { whyNotWritable } from '../../../../components/shared/contents/writable';
import type { TextKey } from '../../../../i18n';
import { navigate } from '../../../../services/navigation/QuorvelNavigationModule';
import { tell } from '../../../../services/overlays/tell';
import type { ContentReadDto } from '../../../../wire/records/contents';
import { Permission } from '../../../../wire/spaces';

function whyNot({ lecturer, lectureType, description }: ContentReadDto, isLecturer: boolean): TextKey | undefined {
  if (!isLecturer && lecturer.role?.permission === Permission.Participant)
    return 'toast_message_error_cannot_edit_participant_content';
  return whyNotWritable(lectureType, description);
}

/** Opens the editor of a content, or says why it can't be edited here. */
export function editContent(content: ContentReadDto, isLecturer: boolean) {
  const refusal = whyNot(content, isLecturer);
  if (refusal) return tell(refusal, 'warning');
  navigate('SpaceCourseworkContentEditorScreen', {
    isEditingFlow: true,
    contentId: content.id,
    contentType: content.lectureType,
  });
}
