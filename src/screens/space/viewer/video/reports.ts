import { ApiModule } from '../../../../api';
import { inBackground, isBadDay, isOutage, reportMistake } from '../../../../api/failures';
import { Crypto } from '../../../../services/Crypto';
import { StateAtoms, store } from '../../../../state';
import type { ContentDetailVodDto } from '../../../../wire/records/contentDetails';
import type { LectureProgressCreateDto } from '../../../../wire/records/lectureProgress';

/** How often a video that plays is reported. */
export const REPORT_MS = 10_000;

/** How far somebody has watched by now. The next report says it again, so one that is lost does no harm. */
export const reportProgress = (lectureId: number, body: LectureProgressCreateDto) =>
  inBackground(ApiModule.Lecture.POST_progress(lectureId, body));

const userId = () => store.get(StateAtoms.UserAtom.state)?.id;

/** Who has watched to the end has completed it: this is said until the service has heard it, and never for who signs in next. */
export function reportEnd(lectureId: number, body: LectureProgressCreateDto) {
  const watcherId = userId();
  const again = () => {
    if (userId() === watcherId) reportEnd(lectureId, body);
  };
  ApiModule.Lecture.POST_progress(lectureId, body).catch((error: unknown) => {
    if (isBadDay(error) && isOutage(error)) setTimeout(again, REPORT_MS);
    else reportMistake(error);
  });
}

/** One stretch of watching, for the watch log. Its server reads the fields in this order. */
export function logWatching({ id: lectureId, provider }: ContentDetailVodDto, courseId: number) {
  const record = { userId: userId(), videoId: provider.vimeoId, courseId, lectureId, interval: REPORT_MS / 1000 };
  if (record.userId) inBackground(ApiModule.Log.POST_video_log({ record: Crypto.aes256cbc(JSON.stringify(record)) }));
}
