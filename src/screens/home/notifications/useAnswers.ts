import { useNavigation } from '@react-navigation/native';

import { ApiModule } from '../../../api';
import { inBackground } from '../../../api/failures';
import { useOneAtATime } from '../../../services/loading/useOneAtATime';
import { inRow } from '../../../services/loading/usePages';
import { orTell } from '../../../services/overlays/tell';
import type { NotificationCenterButtonType } from '../../../wire/notifications';
import { accept, sendDecline } from '../invitations/answers';
import { openNotice } from './openNotice';
import type { Notice, useNotices } from './useNotices';

const { Notification } = ApiModule;

/** What a person does with a notification. */
export function useAnswers({ change }: ReturnType<typeof useNotices>, instituteId: number) {
  const { run, running } = useOneAtATime<`${number}`>();
  const { isFocused } = useNavigation();

  const remove = (id: number, before?: () => Promise<unknown>) =>
    change({
      about: `notice ${id}`,
      to: 'gone',
      show: ({ list, ...page }) => ({ ...page, list: list.filter((notice) => notice.id !== id) }),
      send: async () => {
        await before?.();
        inBackground(Notification.DELETE_notification(id));
      },
    });

  const open = async (notice: Notice) => {
    const { id } = notice;
    const show = inRow<Notice>(id, (one) => ({ ...one, isRead: true }));
    const send = () => Notification.PATCH_notificationReadRequest(id);
    if (!notice.isRead) inBackground(change({ about: `read ${id}`, to: true, show, send }));
    return openNotice(notice, instituteId);
  };

  const answer = async (type: NotificationCenterButtonType, notice: Notice) => {
    const spaceId = notice.target.courseId ?? 0;
    const host = notice.target.instituteId ?? instituteId;
    if (type === 'DECLINE') return remove(notice.id, () => sendDecline(spaceId));
    // What could not be opened stays, to be tried again.
    const isOpen = await (type === 'ACCEPT' ? accept({ spaceId, instituteId: host }) : open(notice));
    return isOpen && remove(notice.id);
  };

  return {
    // The second tap of a nervous finger comes when its place has opened already.
    open: (notice: Notice) => void (isFocused() && open(notice)),
    answer: (type: NotificationCenterButtonType, notice: Notice) =>
      void run(async () => {
        const answered = orTell(answer(type, notice));
        // What is declined goes at once, and the next one may follow before the service has answered.
        if (type !== 'DECLINE') await answered;
      }, `${notice.id}`),
    /** Of the notification whose answer is on its way. */
    answeringId: Number(running),
  };
}
