import { NotificationCategory } from '../wire/notifications';
import type {
  NotificationCenterQueryDto,
  NotificationCenterResponseDto,
  NotificationReadUpdateDto,
  NotificationSettingV4ResponseDto,
  NotificationSettingV4UpdateDto,
  PushNotificationSettingV4UpdateDto,
} from '../wire/records/notifications';
import { get } from './get';
import { apiRequest, type RequestOptions } from './request';
import { addUrlParams, queryText } from './urls';

/** The lists of notifications take their pairs each closed by "&". */
const closedPairs = (values: Record<string, string | number | undefined>) =>
  Object.entries(values)
    .map(([key, value]) => (value ? `${key}=${queryText(value)}&` : ''))
    .join('');

const answer = (notificationId: number, reply: string) =>
  apiRequest('POST', `/v3/notifications/${notificationId}/${reply}`);

export const Notification = {
  GET_badgeCount: () => apiRequest('GET', '/notifications/badge-count'),
  GET_notificationRequest: ({ category, courseId, lastId }: NotificationCenterQueryDto) => {
    const wanted = category === NotificationCategory.All ? undefined : category;
    return apiRequest('GET', `/v3/notifications?${closedPairs({ category: wanted, courseId, lastId })}`);
  },
  GET_notificationCoursesRequest: () => apiRequest('GET', '/v3/notifications/courses'),
  POST_notificationJoinRequest: (notificationId: number) => answer(notificationId, 'join'),
  POST_notificationAcceptRequest: (notificationId: number) => answer(notificationId, 'accept'),
  POST_notificationDeclineRequest: (notificationId: number) => answer(notificationId, 'decline'),
  POST_notificationWatchNowRequest: (notificationId: number) => answer(notificationId, 'watchNow'),
  PATCH_notificationReadRequest: (notificationId: number) =>
    apiRequest('PATCH', `/v3/notifications/${notificationId}/read`),
  PATCH_notificationUnreadRequest: (notificationId: number) =>
    apiRequest('PATCH', `/v3/notifications/${notificationId}/unread`),
  /** Of one category and one space, or of all when they are missing. */
  PATCH_notificationAllReadRequest: (
    category: NotificationReadUpdateDto['category'],
    courseId: number | undefined,
    instituteId: number,
  ) => apiRequest('PATCH', addUrlParams('/v3/notifications/allRead', { query: { category, courseId, instituteId } })),
  DELETE_notification: (notificationId: number, options?: RequestOptions) =>
    apiRequest('DELETE', `/v3/notifications/${notificationId}`, null, options),
  GET_notification_settings: () =>
    get<NotificationSettingV4ResponseDto>('/v4/notification-settings', { data: [{ notiSettingType: 'string' }] }),
  PATCH_notification_setting: (body: NotificationSettingV4UpdateDto) =>
    apiRequest('PATCH', '/v4/notification-settings', body),
  PATCH_notification_setting_push: (body: PushNotificationSettingV4UpdateDto) =>
    apiRequest('PATCH', '/v4/notification-settings/push', body),
  GET_institute_notifications: (
    instituteId: number,
    filter: NotificationCenterQueryDto = {},
    options?: RequestOptions,
  ) => {
    const { courseId, category, lastId, take } = filter;
    const query = closedPairs({ courseId, category, lastId, take: take || 100 });
    return get<NotificationCenterResponseDto>(
      `/institutes/${instituteId}/notifications?${query}`,
      { data: [{ id: 'number', target: {}, iconImageUrl: [], buttons: [] }] },
      options,
    );
  },
};
