import { RouteManager } from '../../../services/navigation/RouteManager';
import { LectureType } from '../../../wire/contents';
import type { Notice } from './useNotices';

/** Opens what a notification tells of: the most precise place that it names. */
export async function openNotice({ target, content }: Notice, instituteId: number) {
  const { courseId: spaceId, lectureId, surveyId, postIndex, roomId } = target;
  if (!spaceId) return;
  const place = { spaceId, instituteId };
  if (lectureId) {
    const lectureType = content?.lectureType ?? LectureType.ZoomExternal;
    await RouteManager.routeContent({ ...place, contentId: lectureId, lectureType });
  } else if (surveyId) await RouteManager.routeSurvey({ ...place, surveyId: Number(surveyId) });
  else if (postIndex) await RouteManager.routePost({ ...place, postIndex, roomId });
  else await RouteManager.routeSpace(place);
}
