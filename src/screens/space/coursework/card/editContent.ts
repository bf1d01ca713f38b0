import { whyNotWritable } from '../../../../components/shared/contents/writable';
import { navigate } from '../../../../services/navigation/QuorvelNavigationModule';
import { tell } from '../../../../services/overlays/tell';
import type { ContentReadDto } from '../../../../wire/records/contents';

/** Opens the editor of a content, or says why it can't be edited here. */
export function editContent(content: ContentReadDto, isLecturer: boolean) {
  const refusal = whyNotWritable(content.lectureType, content, isLecturer);
  if (refusal) return tell(refusal, 'warning');
  navigate('SpaceCourseworkContentEditorScreen', {
    isEditingFlow: true,
    contentId: content.id,
    contentType: content.lectureType,
  });
}
