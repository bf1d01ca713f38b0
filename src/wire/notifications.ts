export const NotificationPlatform = {
  Web: 'WEB',
  Mobile: 'MOBILE',
} as const;
export type NotificationPlatform = (typeof NotificationPlatform)[keyof typeof NotificationPlatform];

export const NotificationSettingType = {
  PushAdminWeb: 'PUSH_ADMIN_WEB',
  PushUserWeb: 'PUSH_USER_WEB',
  PushCourseWeb: 'PUSH_COURSE_WEB',
  PushAdmin: 'PUSH_ADMIN',
  PushCourse: 'PUSH_COURSE',
  PushMarketing: 'PUSH_MARKETING',
  PushService: 'PUSH_SERVICE',
  PushUser: 'PUSH_USER',
  PushMyActivity: 'PUSH_MY_ACTIVITY',
  EmailAdmin: 'EMAIL_ADMIN',
  EmailCourse: 'EMAIL_COURSE',
  EmailMarketing: 'EMAIL_MARKETING',
  EmailService: 'EMAIL_SERVICE',
  EmailUser: 'EMAIL_USER',
  EmailMyActivity: 'EMAIL_MY_ACTIVITY',
  Priority: 'PRIORITY',
  Activity: 'ACTIVITY',
  Updates: 'UPDATES',
} as const;
export type NotificationSettingType = (typeof NotificationSettingType)[keyof typeof NotificationSettingType];

export const NotificationCategory = {
  Priority: 'PRIORITY',
  Activity: 'ACTIVITY',
  Course: 'COURSE',
  System: 'SYSTEM',
  Marketing: 'MARKETING',
  Admin: 'ADMIN',
  Updates: 'UPDATES',
  All: 'ALL',
} as const;
export type NotificationCategory = (typeof NotificationCategory)[keyof typeof NotificationCategory];

export const NotificationKind = {
  NotificationCenter: 'NOTIFICATION_CENTER',
  AppPush: 'APP_PUSH',
  Email: 'EMAIL',
} as const;
export type NotificationKind = (typeof NotificationKind)[keyof typeof NotificationKind];

export const NotificationTargetView = {
  PostView: 'POST_VIEW',
  CommentView: 'COMMENT_VIEW',
  SpaceView: 'SPACE_VIEW',
  QuizContentView: 'QUIZ_CONTENT_VIEW',
  NoteContentView: 'NOTE_CONTENT_VIEW',
  UrlContentView: 'URL_CONTENT_VIEW',
  VodContentView: 'VOD_CONTENT_VIEW',
  SurveyView: 'SURVEY_VIEW',
} as const;
export type NotificationTargetView = (typeof NotificationTargetView)[keyof typeof NotificationTargetView];

export const NotificationType = {
  NewNote: 'NEW_NOTE',
  NewQuestion: 'NEW_QUESTION',
  NewRealFeedback: 'NEW_REAL_FEEDBACK',
  NewAnonymousFeedback: 'NEW_ANONYMOUS_FEEDBACK',
  NewPinnedPost: 'NEW_PINNED_POST',
  NewAnswerInMyPost: 'NEW_ANSWER_IN_MY_POST',
  NewAnswer: 'NEW_ANSWER',
  NewAnotherAnswer: 'NEW_ANOTHER_ANSWER',
  NewFeedbackAnswer: 'NEW_FEEDBACK_ANSWER',
  NewFeedbackAnswerToAdmin: 'NEW_FEEDBACK_ANSWER_TO_ADMIN',
  Curious: 'CURIOUS',
  Interested: 'INTERESTED',
  Clap: 'CLAP',
  LikeAnswer: 'LIKE_ANSWER',
  UrgentPost: 'URGENT_POST',
  RenotiPost: 'RENOTI_POST',
  MyTopPost: 'MY_TOP_POST',
  TopPost: 'TOP_POST',
  QuizModifiedRestart: 'QUIZ_MODIFIED_RESTART',
  QuizModifiedRestartLater: 'QUIZ_MODIFIED_RESTART_LATER',
  CourseInvitation: 'COURSE_INVITATION',
  InvitationAccepted: 'INVITATION_ACCEPTED',
  InvitationDeclined: 'INVITATION_DECLINED',
  CourseActive: 'COURSE_ACTIVE',
  CourseInactive: 'COURSE_INACTIVE',
  GetFirstAnswer: 'GET_FIRST_ANSWER',
  GetHalfAnswer: 'GET_HALF_ANSWER',
  GetLastAnswer: 'GET_LAST_ANSWER',
  NewSurvey: 'NEW_SURVEY',
  OpenSurveyNewToParticipants: 'OPEN_SURVEY_NEW_TO_PARTICIPANTS',
  NewSurveyToAdmin: 'NEW_SURVEY_TO_ADMIN',
  OpenSurveyNewToAdmins: 'OPEN_SURVEY_NEW_TO_ADMINS',
  NewContentChat: 'NEW_CONTENT_CHAT',
  QuizHiddenStart: 'QUIZ_HIDDEN_START',
  QuizVisibleStart: 'QUIZ_VISIBLE_START',
  QuizVisibleStartToParticipants: 'QUIZ_VISIBLE_START_TO_PARTICIPANTS',
  QuizVisibleStartToAdmins: 'QUIZ_VISIBLE_START_TO_ADMINS',
  Quiz1DayLeft: 'QUIZ_1DAY_LEFT',
  QuizEnded: 'QUIZ_ENDED',
  QuizShowScore: 'QUIZ_SHOW_SCORE',
  QuizRenotiIncomplete: 'QUIZ_RENOTI_INCOMPLETE',
  QuizGetFirstAnswer: 'QUIZ_GET_FIRST_ANSWER',
  QuizGetHalfAnswer: 'QUIZ_GET_HALF_ANSWER',
  QuizGetLastAnswer: 'QUIZ_GET_LAST_ANSWER',
  NoteStart: 'NOTE_START',
  NoteCreateParticipants: 'NOTE_CREATE_TO_PARTICIPANTS',
  NoteCreateAdmins: 'NOTE_CREATE_TO_ADMINS',
  Note1DayLeft: 'NOTE_1DAY_LEFT',
  NoteEnded: 'NOTE_ENDED',
  NoteRenotiIncomplete: 'NOTE_RENOTI_INCOMPLETE',
  UrlStart: 'URL_START',
  UrlCreateParticipants: 'URL_CREATE_TO_PARTICIPANTS',
  UrlCreateAdmins: 'URL_CREATE_TO_ADMINS',
  Url1DayLeft: 'URL_1DAY_LEFT',
  UrlEnded: 'URL_ENDED',
  UrlRenotiIncomplete: 'URL_RENOTI_INCOMPLETE',
  VodStart: 'VOD_START',
  VodCreateParticipants: 'VOD_CREATE_TO_PARTICIPANTS',
  VodCreateAdmins: 'VOD_CREATE_TO_ADMINS',
  Vod1DayLeft: 'VOD_1DAY_LEFT',
  VodEnded: 'VOD_ENDED',
  VodRenotiIncomplete: 'VOD_RENOTI_INCOMPLETE',
  AutomaticallyUploadedZoomRecording: 'AUTOMATICALLY_UPLOADED_ZOOM_RECORDING',
  AutomaticallyUploadedZoomRecordingParticipants: 'AUTOMATICALLY_UPLOADED_ZOOM_RECORDING_PARTICIPANTS',
  AutomaticallyUploadedZoomRecordingAdmins: 'AUTOMATICALLY_UPLOADED_ZOOM_RECORDING_ADMINS',
  VodOneDayLeft: 'VOD_ONE_DAY_LEFT',
  Vod7DayLeft: 'VOD_7DAY_LEFT',
  VodSevenDayLeft: 'VOD_SEVEN_DAY_LEFT',
  VodCompleteRequest: 'VOD_COMPLETE_REQUEST',
  LiveSessionStart: 'LIVE_SESSION_START',
  LiveSessionStartV2: 'LIVE_SESSION_START_V2',
  LiveSessionJoinRequest: 'LIVE_SESSION_JOIN_REQUEST',
  CuriousAnswer: 'CURIOUS_ANSWER',
  InterestedAnswer: 'INTERESTED_ANSWER',
} as const;
export type NotificationType = (typeof NotificationType)[keyof typeof NotificationType];

export const NotificationCenterButtonType = {
  Join: 'JOIN',
  Accept: 'ACCEPT',
  Decline: 'DECLINE',
  WatchNow: 'WATCHNOW',
} as const;
export type NotificationCenterButtonType =
  (typeof NotificationCenterButtonType)[keyof typeof NotificationCenterButtonType];

export const NotificationDisplayPosition = {
  Top: 'TOP',
  Middle: 'MIDDLE',
  Bottom: 'BOTTOM',
} as const;
export type NotificationDisplayPosition =
  (typeof NotificationDisplayPosition)[keyof typeof NotificationDisplayPosition];
