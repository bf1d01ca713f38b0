import { RouteManager } from '../../../services/arrivals/RouteManager';
import { tell } from '../../../services/overlays/tell';
import { whyNotOpen } from '../../../services/spaces/whyNotOpen';
import { StateAtoms, store } from '../../../state';
import type { ContentReadDto } from '../../../wire/records/contents';

const { InstitutesAtom, SpacesAtom } = StateAtoms;

/** Opens a content of the open space, or says why not. Its list is loaded anew then: the phone's clock may be slow. */
export function openContentItem(content: ContentReadDto, reload?: () => void) {
  const refusal = whyNotOpen(content);
  if (refusal) {
    reload?.();
    return tell(refusal, 'warning');
  }
  const spaceId = store.get(SpacesAtom.selectedSpace)?.id;
  const instituteId = InstitutesAtom.chosenId();
  if (!spaceId || !instituteId) return;
  const { id: contentId, lectureType, chatCount } = content;
  void RouteManager.routeContent({
    spaceId,
    instituteId,
    contentId,
    lectureType,
    chatCount,
    isContentItemFlow: true,
  });
}
