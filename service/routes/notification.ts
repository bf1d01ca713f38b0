import type { NotificationSettingType } from '../../src/wire/notifications';
import {
  NotificationCenterQueryDto,
  type NotificationCenterResponseDto,
  NotificationReadUpdateDto,
  NotificationSettingV4UpdateDto,
  type NotificationSettingV4ResponseDto,
  PushNotificationSettingV4UpdateDto,
} from '../../src/wire/records/notifications';
import { withId } from '../refusal';
import { routes } from '../route';
import { categoryOf } from '../school/noticeKinds';
import { noticesFor } from '../school/notices';
import type { Account, Notice, State } from '../state';
import { noticeRecord } from '../views/notices';

const noticeOf = (state: State, me: Account, id: number): Notice =>
  withId(noticesFor(state, me), id, 'notification/NOT_FOUND');

const settings: NotificationSettingType[] = ['PUSH_USER', 'PUSH_SERVICE', 'PUSH_MARKETING', 'PUSH_USER_WEB'];

function set({ mutedNotices }: Account, type: NotificationSettingType, isEnabled: boolean) {
  if (isEnabled) mutedNotices.delete(type);
  else mutedNotices.add(type);
}

export const notification = routes({
  'GET /notifications/badge-count': ({ state, me }) => noticesFor(state, me).filter(({ isRead }) => !isRead).length,

  'GET /institutes/:id/notifications': ({ state, me, ids, query }): NotificationCenterResponseDto => {
    const { category, courseId, lastId = Infinity, take = 100 } = query(NotificationCenterQueryDto);
    const wanted = noticesFor(state, me, ids.id).filter(
      ({ id, kind, spaceId }) =>
        id < lastId &&
        (!courseId || spaceId === courseId) &&
        (!category || category === 'ALL' || categoryOf(kind) === category),
    );
    const page = wanted.toReversed().slice(0, take);
    return { data: page.map((notice) => noticeRecord(state, notice, me)) };
  },
  'PATCH /v3/notifications/:id/read': ({ state, me, ids }) => {
    noticeOf(state, me, ids.id).isRead = true;
  },
  'PATCH /v3/notifications/:id/unread': ({ state, me, ids }) => {
    noticeOf(state, me, ids.id).isRead = false;
  },
  'PATCH /v3/notifications/allRead': ({ state, me, query }) => {
    const { category, courseId, instituteId } = query(NotificationReadUpdateDto);
    for (const notice of noticesFor(state, me, instituteId))
      if ((!courseId || notice.spaceId === courseId) && (!category || categoryOf(notice.kind) === category))
        notice.isRead = true;
  },
  'DELETE /v3/notifications/:id': ({ state, me, ids }) => {
    const notice = noticeOf(state, me, ids.id);
    state.notices = state.notices.filter((other) => other !== notice);
  },

  'GET /v4/notification-settings': ({ me }): NotificationSettingV4ResponseDto => ({
    data: settings.map((notiSettingType) => ({
      notiSettingType,
      enabled: !me.mutedNotices.has(notiSettingType),
    })),
  }),
  'PATCH /v4/notification-settings': ({ me, body }) => {
    const { notiSettingType, enabled } = body(NotificationSettingV4UpdateDto);
    set(me, notiSettingType, enabled);
  },
  'PATCH /v4/notification-settings/push': ({ me, body }) => {
    const { platform, enabled } = body(PushNotificationSettingV4UpdateDto);
    set(me, platform === 'WEB' ? 'PUSH_USER_WEB' : 'PUSH_USER', enabled);
  },
});
