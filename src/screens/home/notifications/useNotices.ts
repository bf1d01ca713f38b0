import { ApiModule } from '../../../api';
import { useBackgroundPages } from '../../../services/loading/usePages';
import type { NotificationCategory } from '../../../wire/notifications';
import type { NotificationCenterDataResponse } from '../../../wire/records/notifications';

export type Notice = NotificationCenterDataResponse;

/** The service gives no more at once. */
const PAGE = 100;

export interface Wanted {
  instituteId: number | undefined;
  category: NotificationCategory | undefined;
  courseId: number | undefined;
  anew: object;
  isShowing: boolean;
}

/** The notifications of an organisation, newest first. */
export const useNotices = ({ instituteId = 0, category, courseId, anew, isShowing }: Wanted) =>
  useBackgroundPages<Notice>(
    {
      of: instituteId ? [instituteId, category, courseId] : null,
      anew,
      load: async (lastId, signal) => {
        const query = { courseId, category, lastId: Number(lastId) || undefined, take: PAGE };
        const answer = await ApiModule.Notification.GET_institute_notifications(instituteId, query, { signal });
        const list = answer.data.data;
        // Whoever reaches the end again asks again.
        return { list, meta: { nextCursor: list.at(-1)?.id ?? lastId ?? null } };
      },
    },
    isShowing,
  );
