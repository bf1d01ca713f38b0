export const Language = {
  English: 'en',
  Korean: 'ko',
  Japanese: 'ja',
} as const;
export type Language = (typeof Language)[keyof typeof Language];

export const Platform = {
  App: 'app',
  Web: 'web',
} as const;
export type Platform = (typeof Platform)[keyof typeof Platform];

export const Purpose = {
  CreateCourse: 'CREATE_COURSE',
  JoinClass: 'JOIN_CLASS',
  AddInstitution: 'ADD_INSTITUTION',
  NoInput: 'NO_INPUT',
} as const;
export type Purpose = (typeof Purpose)[keyof typeof Purpose];

export const Gender = {
  Male: 'MALE',
  Female: 'FEMALE',
  Other: 'OTHER',
  NoInput: 'NO_INPUT',
} as const;
export type Gender = (typeof Gender)[keyof typeof Gender];

export const OptionalTopic = {
  Marketing: 'MARKETING',
} as const;
export type OptionalTopic = (typeof OptionalTopic)[keyof typeof OptionalTopic];

export const EssentialTopic = {
  Age: 'AGE',
  Privacy: 'PRIVACY',
  Service: 'SERVICE',
  PersonalInformation: 'PERSONAL_INFORMATION',
} as const;
export type EssentialTopic = (typeof EssentialTopic)[keyof typeof EssentialTopic];

export const LandingStatus = {
  InstituteNone: 'InstituteNone',
  InstituteAdmin: 'InstituteAdmin',
  InstituteHome: 'InstituteHome',
  SpaceHome: 'SpaceHome',
} as const;
export type LandingStatus = (typeof LandingStatus)[keyof typeof LandingStatus];

export const SpaceTab = {
  Community: 'Community',
  Coursework: 'Coursework',
  Survey: 'Survey',
  Analytics: 'Analytics',
  Settings: 'Settings',
} as const;
export type SpaceTab = (typeof SpaceTab)[keyof typeof SpaceTab];

export const TutorialType = {
  LiveSession: 'LIVE_SESSION',
  Coursework: 'COURSEWORK',
} as const;
export type TutorialType = (typeof TutorialType)[keyof typeof TutorialType];

export const TutorialStatus = {
  Question: 'QUESTION',
  Notice: 'NOTICE',
  Complete: 'COMPlETE',
} as const;
export type TutorialStatus = (typeof TutorialStatus)[keyof typeof TutorialStatus];

export const DeletedUserFrom = {
  Self: 'SELF',
  Admin: 'ADMIN',
  Manual: 'MANUAL',
} as const;
export type DeletedUserFrom = (typeof DeletedUserFrom)[keyof typeof DeletedUserFrom];

export const DeletedUserCategory = {
  Inactive: 'INACTIVE',
  EndOfCourse: 'END_OF_COURSE',
  Enroll: 'ENROLL',
  NotExpected: 'NOT_EXPECTED',
  Error: 'ERROR',
  Etc: 'ETC',
} as const;
export type DeletedUserCategory = (typeof DeletedUserCategory)[keyof typeof DeletedUserCategory];

export const SearchByEmailResult = {
  NoExist: 'NO_EXIST',
  NoEnroll: 'NO_ENROLL',
} as const;
export type SearchByEmailResult = (typeof SearchByEmailResult)[keyof typeof SearchByEmailResult];

export const PostHitStatus = {
  Any: 'ANY',
  Hit: 'HIT',
  NoHit: 'NO_HIT',
} as const;
export type PostHitStatus = (typeof PostHitStatus)[keyof typeof PostHitStatus];

export const UserInteractionType = {
  RecommPostPositive: 'Recomm_Post_Postitive',
  RecommPostNegative: 'Recomm_Post_Negative',
} as const;
export type UserInteractionType = (typeof UserInteractionType)[keyof typeof UserInteractionType];

export const AskType = {
  PhoneCallConsulting: 'PhoneCallConsulting',
} as const;
export type AskType = (typeof AskType)[keyof typeof AskType];

export const ReviewType = {
  EstablisherReview: 'EstablisherReview',
} as const;
export type ReviewType = (typeof ReviewType)[keyof typeof ReviewType];

export const NPSInterviewAbleType = {
  ExistIn3Mons: 'Exist_Submitted_NPS_Interview_In_3_Months',
  Default: 'DEFAULT',
  NoExistIn3Mons: 'NO_Exist_Submitted_NPS_Interview_In_3_Months',
  Previous5More: 'Previouse_NPS_Interview_Count_MoreThan_5',
} as const;
export type NPSInterviewAbleType = (typeof NPSInterviewAbleType)[keyof typeof NPSInterviewAbleType];

export const TopicEnum = { ...OptionalTopic, ...EssentialTopic } as const;
export type TopicEnum = OptionalTopic | EssentialTopic;

export const OptionalTopicList = Object.values(OptionalTopic);
