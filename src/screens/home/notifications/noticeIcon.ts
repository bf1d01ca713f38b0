import type { IconSpec } from '../../../components/QuorvelDesign';
import { picture, type DrawingName } from '../../../pictures';

/** Several kinds of news share a drawing, and one of the service's names is misspelt. */
const drawings: Record<string, DrawingName> = {
  quorvel: 'IC_NOTIFICATION_CENTER_QUORVEL_XLARGE',
  comment: 'IC_NOTIFICATION_CENTER_COMMENT_XLARGE',
  feedback: 'IC_NOTIFICATION_CENTER_FEEDBACK_XLARGE',
  interest: 'IC_NOTIFICATION_CENTER_INTEREST_XLARGE',
  like: 'IC_NOTIFICATION_CENTER_LIKE_XLARGE',
  live_session: 'IC_NOTIFICATION_CENTER_LIVE_SESSION_XLARGE',
  note: 'IC_NOTIFICATION_CENTER_NOTE_XLARGE',
  announcement: 'IC_NOTIFICATION_CENTER_ANNOUNCEMENT_XLARGE',
  notice: 'IC_NOTIFICATION_CENTER_ANNOUNCEMENT_XLARGE',
  question: 'IC_NOTIFICATION_CENTER_QUESTION_XLARGE',
  solved: 'IC_NOTIFICATION_CENTER_SOLVED_XLARGE',
  survey: 'IC_NOTIFICATION_CENTER_SURVEY_XLARGE',
  top: 'IC_NOTIFICATION_CENTER_TOP_XLARGE',
  vod: 'IC_NOTIFICATION_CENTER_VOD_XLARGE',
  curios: 'IC_NOTIFICATION_CENTER_WONDER_XLARGE',
  wonder: 'IC_NOTIFICATION_CENTER_WONDER_XLARGE',
};

/** The icon of a notification: a drawing of the app where the address names one, else the picture that lies there. */
export function iconToNotificationType(src: string): IconSpec | undefined {
  if (!src) return undefined;
  const [, name = ''] = /(?:^|\/)ic_notification_center_([a-z_]+)_xlarge\.svg$/.exec(src) ?? [];
  const drawing = drawings[name];
  return drawing ? { src: picture(drawing), shape: 'circle' } : { src, shape: 'squircle' };
}
