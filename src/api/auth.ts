import type {
  PostLoginResponseDto,
  PreLoginDto,
  PreLoginResponseDto,
  RegisterDto,
  RegisterResponseDto,
} from '../wire/records/auth';
import { send, sendIfAny } from './get';

/** The service's own steps around a sign-in. */
export const Auth = {
  POST_prelogin: (body: PreLoginDto) => sendIfAny<PreLoginResponseDto>('POST', '/auth/prelogin', body, {}),
  POST_register: (body: RegisterDto) => send<RegisterResponseDto>('POST', '/auth/register', body, {}),
  POST_postLogin: () => sendIfAny<PostLoginResponseDto>('POST', '/auth/postlogin', null, {}),
};
