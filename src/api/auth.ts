import type {
  PostLoginResponseDto,
  PreLoginDto,
  PreLoginResponseDto,
  RegisterDto,
  RegisterResponseDto,
} from '../wire/records/auth';
import { change } from './get';
import { apiRequest } from './request';

/** The service's own steps around a sign-in. */
export const Auth = {
  POST_prelogin: (body: PreLoginDto) => apiRequest<PreLoginResponseDto>('POST', '/auth/prelogin', body),
  POST_register: (body: RegisterDto) => change<RegisterResponseDto>('POST', '/auth/register', body, {}),
  POST_postLogin: () => apiRequest<PostLoginResponseDto>('POST', '/auth/postlogin'),
};
