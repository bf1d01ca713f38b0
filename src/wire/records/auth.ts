import { IsNotEmpty, IsOptional, IsString } from './rules';

export class PreLoginDto {
  @IsString() @IsNotEmpty() email!: string;
}

export interface PreLoginResponseDto {
  isInactiveUser: boolean;
}

export class RegisterDto {
  @IsString() @IsNotEmpty() email!: string;
  @IsString() @IsNotEmpty() password!: string;
  @IsOptional() @IsString() invitationCode?: string;
}

export interface RegisterResponseDto {
  /** Missing when no account was made. */
  userRecord?: object | null;
}

export interface PostLoginResponseDto {
  /** The user must sign in again, with the custom token. */
  requireRelogin: boolean;
  customToken: string;
}
