import type { FcmData } from '../../state/NotificationAtom';
import { LectureType } from '../../wire/contents';
import { NotificationType } from '../../wire/notifications';
import { targetIn, toId, type Target } from './targets';

interface PushPayload {
  /** A page to read; nothing else counts then. */
  link?: string;
  courseId?: number | string;
  instituteId?: number | string;
  postIndex?: number | string;
  roomId?: number | string;
  contentId?: number | string;
  contentType?: LectureType;
}

function parse(payload: string): PushPayload {
  try {
    return (JSON.parse(payload) as PushPayload | null) ?? {};
  } catch {
    return {};
  }
}

function readPayload(text: string): Target | undefined {
  const { link, courseId: spaceId, instituteId, contentId, contentType, postIndex, roomId } = parse(text);
  if (link) return { to: 'page', url: link };
  return targetIn({ spaceId, instituteId, contentId, postIndex, roomId }, contentType);
}

const kindsByType = [
  ['NOTE_', LectureType.Note],
  ['QUIZ_', LectureType.Quiz],
  ['URL_', LectureType.Url],
  ['VOD_', LectureType.VOD],
] as const;

const kindOf = (notificationType = '') => kindsByType.find(([part]) => notificationType.includes(part))?.[1];

function readFields({ notificationType, courseId, joinUrl, surveyId, ...ids }: FcmData): Target | undefined {
  const spaceId = toId(courseId);
  if (notificationType === NotificationType.CourseInvitation)
    return spaceId ? { to: 'invitation', spaceId } : undefined;
  if (notificationType === NotificationType.OpenSurveyNewToParticipants) return targetIn({ ...ids, spaceId, surveyId });
  return joinUrl ? { to: 'meeting', joinUrl } : targetIn({ ...ids, spaceId }, kindOf(notificationType));
}

/** The data of a push notification comes in two forms: as one JSON text, or field by field. */
export const readPush = (data: FcmData) => (data.payload === undefined ? readFields(data) : readPayload(data.payload));
