export const InstituteType = {
  Academy: 'ACADEMY',
  Company: 'COMPANY',
  Institution: 'INSTITUTION',
  School: 'SCHOOL',
  University: 'UNIVERSITY',
  HighSchool: 'HIGH_SCHOOL',
  MiddleSchool: 'MIDDLE_SCHOOL',
  ElementarySchool: 'ELEMENTARY_SCHOOL',
  Personal: 'PERSONAL',
  Free: 'FREE',
  Other: 'OTHER',
} as const;
export type InstituteType = (typeof InstituteType)[keyof typeof InstituteType];

export const InstitutePlan = {
  Trial: 'TRIAL',
  Premium: 'PREMIUM',
  Free: 'FREE',
} as const;
export type InstitutePlan = (typeof InstitutePlan)[keyof typeof InstitutePlan];

export const InstitutePermission = {
  Owner: 'OWNER',
  Admin: 'ADMIN',
} as const;
export type InstitutePermission = (typeof InstitutePermission)[keyof typeof InstitutePermission];

export const InstituteMemberRoleType = {
  Owner: 'OWNER',
  Admin: 'ADMIN',
  Participant: 'PARTICIPANT',
  Guest: 'GUEST',
} as const;
export type InstituteMemberRoleType = (typeof InstituteMemberRoleType)[keyof typeof InstituteMemberRoleType];

export const InstituteMemberStatus = {
  Participating: 'PARTICIPATING',
  Left: 'LEFT',
  Banned: 'BANNED',
} as const;
export type InstituteMemberStatus = (typeof InstituteMemberStatus)[keyof typeof InstituteMemberStatus];

export const InstituteSettingType = {
  Institute: 'INSTITUTE',
  Space: 'SPACE',
  Member: 'MEMBER',
} as const;
export type InstituteSettingType = (typeof InstituteSettingType)[keyof typeof InstituteSettingType];

export const InstituteFieldType = {
  Text: 'Text',
  Number: 'Number',
  SingleSelect: 'SingleSelect',
  MultipleSelect: 'MultipleSelect',
  CheckBox: 'CheckBox',
} as const;
export type InstituteFieldType = (typeof InstituteFieldType)[keyof typeof InstituteFieldType];

export const InstituteStatus = {
  Started: 'STARTED',
  ReadyToExpire: 'READY_TO_EXPIRE',
  Expired: 'EXPIRED',
  Extended: 'EXTENDED',
} as const;
export type InstituteStatus = (typeof InstituteStatus)[keyof typeof InstituteStatus];

export const InstituteOrderBy = {
  Name: 'NAME',
  Type: 'TYPE',
  StartedAt: 'STARTED_AT',
  expiredAt: 'EXPIRED_AT',
  ID: 'ID',
} as const;
export type InstituteOrderBy = (typeof InstituteOrderBy)[keyof typeof InstituteOrderBy];

export const OrderBy = {
  Chat: 'CHAT',
  Post: 'POST',
  Name: 'NAME',
  Representative: 'REPRESENTATIVE',
  CreatedAt: 'CREATED_AT',
  Member: 'MEMBER',
  CustomField: 'CUSTOM_FIELD',
} as const;
export type OrderBy = (typeof OrderBy)[keyof typeof OrderBy];

/** An enumeration of the language, because its numbers are also read back to names. */
export enum QuorvelAdminPermission {
  Low = 1,
  Middle,
  High,
}
