export const Status = {
  Participating: 'PARTICIPATING',
  Left: 'LEFT',
  Waiting: 'WAITING',
  Banned: 'BANNED',
} as const;
export type Status = (typeof Status)[keyof typeof Status];

export const Permission = {
  Admin: 'ADMIN',
  Participant: 'PARTICIPANT',
} as const;
export type Permission = (typeof Permission)[keyof typeof Permission];

/** An entry code is known by the permission that it gives. */
export { Permission as EntryCodeType };

export const InvitationType = {
  Email: 'Email',
  InApp: 'InApp',
} as const;
export type InvitationType = (typeof InvitationType)[keyof typeof InvitationType];

export const CourseSettingStatus = {
  Active: 'ACTIVE',
  NotActive: 'NOT_ACTIVE',
  Initial: 'Initial',
} as const;
export type CourseSettingStatus = (typeof CourseSettingStatus)[keyof typeof CourseSettingStatus];

export const FeedbackPermission = {
  Author: 'AUTHOR',
  CourseAdmin: 'COURSE_ADMIN',
  InstituteAdmin: 'INSTITUTE_ADMIN',
} as const;
export type FeedbackPermission = (typeof FeedbackPermission)[keyof typeof FeedbackPermission];

export { FeedbackPermission as SurveyPermission };

export const SurveyViewPermission = {
  Author: 'AUTHOR',
  ViewTogether: 'VIEW_TOGETHER',
} as const;
export type SurveyViewPermission = (typeof SurveyViewPermission)[keyof typeof SurveyViewPermission];

export const SurveyStatus = {
  Writing: 'WRITING',
  Proceeding: 'PROCEEDING',
  Closed: 'CLOSED',
} as const;
export type SurveyStatus = (typeof SurveyStatus)[keyof typeof SurveyStatus];

export const SurveyAnswerType = {
  Text: 'TEXT',
  Select: 'SELECT',
  MultiSelect: 'MULTI_SELECT',
} as const;
export type SurveyAnswerType = (typeof SurveyAnswerType)[keyof typeof SurveyAnswerType];

export const RenoticeType = {
  All: 'ALL',
  Unread: 'UNREAD',
} as const;
export type RenoticeType = (typeof RenoticeType)[keyof typeof RenoticeType];

export const CoursePlan = {
  Basic: 'BASIC',
  Premium: 'PREMIUM',
} as const;
export type CoursePlan = (typeof CoursePlan)[keyof typeof CoursePlan];
