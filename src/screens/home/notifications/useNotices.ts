import { ApiModule } from '../../../api';
import { withNext } from '../../../services/loading/usePages';
import { useBackgroundSource } from '../../../services/loading/useSource';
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

/** The notifications of an organisation, newest first. Loaded again, they reach as far down as before. */
export function useNotices({ instituteId, category, courseId, anew, isShowing }: Wanted) {
  const pageAfter = async (lastId: number | undefined, signal: AbortSignal) => {
    if (!instituteId) return [];
    const query = { courseId, category, lastId, take: PAGE };
    return (await ApiModule.Notification.GET_institute_notifications(instituteId, query, { signal })).data.data;
  };
  const load = async (signal: AbortSignal, reach: number) => {
    const all = await pageAfter(undefined, signal);
    for (let page = all, left = reach; left > 0 && page.length === PAGE; left--) {
      page = await pageAfter(all.at(-1)?.id, signal);
      all.push(...page);
    }
    return all;
  };
  const of = instituteId ? [instituteId, category, courseId] : null;
  const notices = useBackgroundSource<Notice[]>({ of, anew, load }, isShowing);
  const more = async () => {
    const last = notices.data?.at(-1);
    if (!last) return;
    await notices.more(async (signal) => {
      const page = await pageAfter(last.id, signal);
      return (shown) => withNext(shown, page);
    });
  };
  return { ...notices, more };
}
