/** The reasons of refusals, as they stand in `errCode`. Some names and values differ: the values are the service's. */
export const CategoryExceptionCode = {
  TooMany: 'category/TOO_MANY',
} as const;

export const ChatExceptionCode = {
  TooMany: 'chat/INVALID_CREATE_BODY',
} as const;

export const ContentExceptionCode = {
  BadRequest: 'content/BAD_REQUEST',
  Forbidden: 'content/FORBIDDEN',
  NotReserved: 'content/NOT_RESERVED',
  NotFound: 'content/NOT_FOUND',
  LecturerNotFound: 'content/LECTURER_NOT_FOUND',
} as const;

export const EntryCodeExceptionCode = {
  Inactivated: 'entry-code/INACTIVATED',
  NotFound: 'entry-code/NOT_FOUND',
} as const;

export const InstituteExceptionCode = {
  NotFound: 'institute/NOT_FOUND',
  Forbidden: 'institute/FORBIDDEN',
  InvalidPremiumCode: 'institute/INVALID_PREMIUM_CODE',
  InactivatedCode: 'institute/INACTIVATED_CODE',
  Expired: 'institute/EXPIRED_STATUS',
} as const;

export const InstituteMemberExceptionCode = {
  NotFound: 'instituteMember/NOT_FOUND',
  Forbidden: 'instituteMember/FORBIDDEN',
  CanNotCreateInstituteMember: 'instituteMember/CAN_NOT_CREATE_INSTITUTE_MEMBER',
  CanNotLeaveInstituteMember: 'instituteMember/CAN_NOT_LEAVE_INSTITUTE_MEMBER',
} as const;

export const InstituteSettingExceptionCode = {
  BaseRoleDuplicated: 'baseRole/DUPLICATED_NAME',
} as const;

export const PartnerSpaceExceptionCode = {
  TooMany: 'partner-space/NOT_FOUND',
} as const;

export const PostExceptionCode = {
  InvalidCreateBody: 'post/INVALID_CREATE_BODY',
  HasOtherUserChats: 'post/HAS_OTHER_USER_CHATS',
  OnlyQuestionCanBeRecommend: 'post/ONLY_QUESTION_CAN_BE_RECOMMENDED',
  PermissionDenied: 'post/PERMISSION_DENIED',
  PermissionDeniedCreateTag: 'post/PERMISSION_DENIED_CREATE_TAG',
  MaxTagNameLengthExceeded: 'post/MAX_TAG_NAME_LENGTH_EXCEEDED',
  NotFound: 'post/NOT_FOUND',
  DeletedPost: 'post/DELETED',
  ServerError: 'post/SERVER_ERROR',
} as const;

export const SpaceExceptionCode = {
  ExceededAttachmentLimit: 'space/EXCEEDED_ATTACHMENT_LIMIT',
  NotFound: 'space/NOT_FOUND',
  CanNotCreatePremiumSpace: 'space/CAN_NOT_CREATE_PREMIUM_SPACE',
  PremiumCodeIsNotCorrect: 'space/PREMIUM_CODE_IS_NOT_CORRECT',
  CanNotWriteToSpace: 'space/CAN_NOT_WRITE_TO_THE_SPACE',
  ExportRequestMustNotExceed3: 'space/EXPORT_REQUEST_MUST_NOT_EXCEED_3',
} as const;

export const SpaceUserExceptionCode = {
  NotFound: 'spaceUser/NOT_FOUND',
  Forbidden: 'spaceUser/FORBIDDEN',
} as const;

export const VideoExceptionCode = {
  NotFound: 'video/NOT_FOUND',
} as const;

export const SemesterExceptionCode = {
  NotFound: 'semeseter/NOT_FOUND',
} as const;

export const RestExceptionCode = {
  SpaceExceptionCode,
  SpaceUserExceptionCode,
  PostExceptionCode,
  CategoryExceptionCode,
  InstituteExceptionCode,
  InstituteMemberExceptionCode,
  ChatExceptionCode,
  PartnerSpaceExceptionCode,
  ContentExceptionCode,
  VideoExceptionCode,
  EntryCodeExceptionCode,
  SemesterExceptionCode,
} as const;
