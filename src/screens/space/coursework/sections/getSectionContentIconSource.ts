import { icon } from '../../../../components/QuorvelDesign';
import { LectureType } from '../../../../wire/contents';
import type { ContentReadDto } from '../../../../wire/records/contents';
import type { SpaceSummaryDto } from '../../../../wire/records/spaces';
import { isEnded, kindOf, kinds } from '../contentFacts';

/** What only managers see has its icon in outline; what is over has it in grey. */
const canBeHidden: LectureType[] = [LectureType.Quiz, LectureType.Url, LectureType.Note];

type Space = Pick<SpaceSummaryDto, 'isActive' | 'isCourseAdmin' | 'isCocreateActive'>;

export function getSectionContentIconSource(content: ContentReadDto, space: Space) {
  const { lectureType, isVisibleForParticipants } = content;
  const isManager = space.isCourseAdmin || space.isCocreateActive;
  const isHidden = canBeHidden.includes(lectureType) && !isVisibleForParticipants;
  const showsHidden = isHidden && (space.isActive ? isManager && !isEnded(content) : true);
  const isGrey = showsHidden || isEnded(content) || !space.isActive;
  return icon(kinds[kindOf(content)].icon, { solid: !showsHidden, color: isGrey ? 'neutral-40' : 'neutral-10' });
}
