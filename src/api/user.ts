import type { Language, TutorialType } from '../wire/accounts';
import type * as IFcm from '../wire/records/pushTokens';
import type {
  AgreementDto,
  ProfileCreateDto,
  ProfileUpdateDto,
  UserCreateDto,
  UserDeleteDto,
  UserUpdateDto,
  WebNotiSettingUpdateDto,
} from '../wire/records/userBodies';
import type {
  AgreementResponseDto,
  CurrentUserDto,
  PartnerDto,
  UserCourseDto,
  UserEventItem,
} from '../wire/records/users';
import { get, getIfAny, sendIfAny } from './get';
import { apiRequest, type RequestOptions } from './request';
import { addQueryParameters, pathText, queryText } from './urls';

/** The signed-in account, and the steps of signing in and up that go by an e-mail address. */
export const User = {
  GET_current_user: () => get<CurrentUserDto>('/users/current', { id: 'number' }),
  PATCH_current_user: (body: UserUpdateDto, options?: RequestOptions) =>
    apiRequest('PATCH', '/users/current', body, options),
  POST_user_activate: () => apiRequest('POST', '/users/activate'),
  POST_user: (body: UserCreateDto) => apiRequest('POST', '/users', body),
  POST_userProfile: (body: ProfileCreateDto) => apiRequest('POST', '/users/profile', body),
  PATCH_userProfile: (body: ProfileUpdateDto) => apiRequest('PATCH', '/users/profile', body),
  GET_userSalt: (email: string) => getIfAny<{ value?: string }>(`/users/salt/${pathText(email)}`, {}),
  DELETE_userSalt: (email: string) => apiRequest('DELETE', `/users/salt/${pathText(email)}`),
  GET_userProviderByEmail: (email: string) => get<string>(`/users/${pathText(email)}/provider`, 'string'),
  POST_sendResetPasswordEmail: (email: string, language: Language) =>
    apiRequest('POST', '/users/reset-password', { email, language }),
  /** Sends the verification mail. */
  GET_verification: (lang?: Language) => apiRequest('GET', addQueryParameters('/users/verification', { lang })),
  GET_verifyEmail: (lang: Language) => apiRequest('GET', `/users/verification?lang=${lang}`),
  POST_fcm: (body: IFcm.MutateDto) => apiRequest('POST', '/users/fcm', body),
  DELETE_fcm: (body: IFcm.MutateDto) => apiRequest('DELETE', '/users/fcm', body),
  GET_userAgreement: () => get<AgreementResponseDto[]>('/users/agreement', [{ topic: 'string' }]),
  POST_userAgreement: (body: AgreementDto, options?: RequestOptions) =>
    sendIfAny<AgreementResponseDto>('POST', '/users/agreement', body, {}, options),
  DELETE_userAgreement: (body: AgreementDto, options?: RequestOptions) =>
    apiRequest('DELETE', '/users/agreement', body, options),
  GET_partners: () => get<PartnerDto[]>('/partners', [{ name: 'string', institute: { translations: [] } }]),
  GET_user_courses: (userId: number, options?: RequestOptions) =>
    get<UserCourseDto[]>(
      `/users/v3/${userId}/courses`,
      [{ instituteId: 'number', translations: [], myMemberInfo: {} }],
      options,
    ),
  GET_fetch_user_events: () => get<UserEventItem[]>('/users/me/events', [{ data: { meeting: {} } }]),
  DELETE_premiumHistory: (premiumHistoryId: number) =>
    apiRequest('DELETE', `/users/premium-history/${premiumHistoryId}`),
  DELETE_user: (body: UserDeleteDto) => apiRequest('DELETE', '/users/', body),
  GET_check_duplication_email: (email: string) =>
    apiRequest('GET', addQueryParameters('/users/check-duplication', { email })),
  GET_invitation: (code: string) => apiRequest('GET', `/users/invitation?code=${queryText(code)}`),
  GET_notificationSetting: () => apiRequest('GET', '/users/notification_setting'),
  PATCH_notificationSetting: (body: WebNotiSettingUpdateDto, options?: RequestOptions) =>
    apiRequest('PATCH', '/users/notification_setting/web', body, options),
  GET_user_activities: (userId: number) => apiRequest('GET', `/users/${userId}/activities`),
  PATCH_user_email: () => apiRequest('PATCH', '/users/auth'),
  PATCH_verify_email: (uid: string) => apiRequest('PATCH', '/users', { uid }),
  POST_confirm_tutorial: (tutorialType: TutorialType) => apiRequest('POST', '/users/me/tutorial', { tutorialType }),
};
