import { LectureType } from '../wire/contents';
import type { ContentDetailDto } from '../wire/records/contentDetails';

/** The meeting of a content. The service has two names for it. */
export const meetingOf = (content: ContentDetailDto) =>
  content.contentType === LectureType.ZoomExternal ? (content.zoomMeeting ?? content.provider ?? undefined) : undefined;
