import { keyedAtom } from './keyedAtom';

/** The data of a push notification: texts only, in one of two forms (with `payload`, or flat). */
export type FcmData = Partial<
  Record<
    | 'payload'
    | 'notificationType'
    | 'courseId'
    | 'instituteId'
    | 'contentId'
    | 'postIndex'
    | 'postId'
    | 'surveyId'
    | 'joinUrl',
    string
  >
>;

export const NotificationAtom = {
  /** The notification that launched the app or was opened while it ran; null once routed. */
  state: keyedAtom<FcmData | null>('notificationAtom', null),
  badge: keyedAtom<{ notification: boolean } | null>('badgeAtom', null),
  /** A space for the home tab to open. */
  ssoRoute: keyedAtom<{ spaceId: number } | null>('ssoRoute', null),
  /** The last incoming link; null once routed. */
  deepLinkPath: keyedAtom<string | null>('deepLinkPath', null),
};
