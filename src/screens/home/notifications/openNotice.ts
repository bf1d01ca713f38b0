import { RouteManager } from '../../../services/arrivals/RouteManager';
import { LectureType } from '../../../wire/contents';
import type { Notice } from './useNotices';

/** Opens what a notification tells of: the most precise place that it names. False when that failed, which was told. */
export async function openNotice({ target, content }: Notice, instituteId: number): Promise<boolean> {
  const { courseId: spaceId, lectureId, surveyId, postIndex, roomId } = target;
  if (!spaceId) return true;
  const place = { spaceId, instituteId };
  if (lectureId) {
    const lectureType = content?.lectureType ?? LectureType.ZoomExternal;
    return RouteManager.routeContent({ ...place, contentId: lectureId, lectureType });
  }
  if (surveyId) return RouteManager.routeSurvey({ ...place, surveyId: Number(surveyId) });
  if (postIndex) return RouteManager.routePost({ ...place, postIndex, roomId: roomId ?? undefined });
  return RouteManager.routeSpace(place);
}
