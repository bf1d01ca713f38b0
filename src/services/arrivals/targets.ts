import { LectureType } from '../../wire/contents';

interface InSpace {
  spaceId: number;
  /** Left out where only the service can tell it. */
  instituteId?: number;
}

export type SpaceTarget = InSpace &
  (
    | { to: 'space' }
    | { to: 'survey'; surveyId: number }
    | { to: 'content'; contentId: number; lectureType: LectureType }
    | { to: 'post'; postIndex: number; roomId?: number }
  );

/** Where a push notification or a link leads. */
export type Target =
  | SpaceTarget
  | { to: 'invitation'; spaceId: number }
  | { to: 'entryCode'; code: string }
  | { to: 'page'; url: string }
  | { to: 'meeting'; joinUrl: string };

/** Ids arrive as numbers or as decimal texts; none is 0. */
export function toId(value: unknown) {
  const id = Number(value);
  return Number.isInteger(id) && id > 0 ? id : undefined;
}

type Ids = Partial<Record<'spaceId' | 'instituteId' | 'surveyId' | 'contentId' | 'postIndex' | 'roomId', unknown>>;

/** The most precise place that the ids name. A content of unknown kind is taken for a meeting. */
export function targetIn(ids: Ids, lectureType: LectureType = LectureType.ZoomExternal): SpaceTarget | undefined {
  const spaceId = toId(ids.spaceId);
  if (!spaceId) return undefined;
  const place = { spaceId, instituteId: toId(ids.instituteId) };
  const [surveyId, contentId, postIndex] = [toId(ids.surveyId), toId(ids.contentId), toId(ids.postIndex)];
  if (surveyId) return { ...place, to: 'survey', surveyId };
  if (contentId) return { ...place, to: 'content', contentId, lectureType };
  if (postIndex) return { ...place, to: 'post', postIndex, roomId: toId(ids.roomId) };
  return { ...place, to: 'space' };
}
