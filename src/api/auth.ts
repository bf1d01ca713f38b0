import type {
  PostLoginResponseDto,
  PreLoginDto,
  PreLoginResponseDto,
  RegisterDto,
  RegisterResponseDto,
} from '../wire/records/auth';
import { change, changeIfAny } from './get';

/** The service's own steps around a sign-in. */
export const Auth = {
  POST_prelogin: (body: PreLoginDto) => changeIfAny<PreLoginResponseDto>('POST', '/auth/prelogin', body),
  POST_register: (body: RegisterDto) => change<RegisterResponseDto>('POST', '/auth/register', body, {}),
  POST_postLogin: () => changeIfAny<PostLoginResponseDto>('POST', '/auth/postlogin'),
};
