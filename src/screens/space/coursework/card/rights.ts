import { LectureType } from '../../../../wire/contents';
import type { ContentReadDto } from '../../../../wire/records/contents';
import type { SpaceSummaryDto } from '../../../../wire/records/spaces';

export type ContentAction =
  | 'switchVisibility'
  | 'edit'
  | 'moveUp'
  | 'moveDown'
  | 'moveSection'
  | 'copyLink'
  | 'report'
  | 'delete';

interface Who {
  isLecturer: boolean;
  space: Pick<SpaceSummaryDto, 'isAdmin' | 'isCocreateActive'>;
}

/** What somebody may do with a content, in the order of the menu. Without a place nobody knows where it could move. */
export function actionsOn(
  { lectureType }: Pick<ContentReadDto, 'lectureType'>,
  { isLecturer, space: { isAdmin, isCocreateActive } }: Who,
  place: { contentIndex: number; count: number } | undefined,
): ContentAction[] {
  const mayMove = place && (isAdmin || isCocreateActive);
  const actions: [ContentAction, isAllowed: boolean | undefined][] = [
    ['switchVisibility', isLecturer && lectureType === LectureType.Quiz],
    ['edit', isLecturer || isAdmin],
    ['moveUp', mayMove && place.contentIndex > 0],
    ['moveDown', mayMove && place.contentIndex < place.count - 1],
    ['moveSection', isAdmin],
    ['copyLink', true],
    ['report', !isLecturer],
    ['delete', isLecturer || isAdmin],
  ];
  return actions.filter(([, isAllowed]) => isAllowed).map(([action]) => action);
}
