import { type Gender, Language, PostHitStatus, type SearchByEmailResult, type TopicEnum } from '../accounts';
import type { InstituteType } from '../organisations';
import { IsEmail, IsEnum, IsOptional, IsString, IsTimezoneOffset, ReadAsNumber } from './rules';
import type { TranslationDto } from './translations';

export interface CurrentUserDto {
  id: number;
  email: string | null;
  language: Language;
  isInactive: boolean;
  profile: { firstName: string; lastName: string; pictureUrl: string; message?: string } | null;
}

export interface AgreementResponseDto {
  topic: TopicEnum;
  createdAt: string;
}

/** An organisation whose members sign in through its own page. */
export interface PartnerDto {
  name: string;
  institute: { translations: TranslationDto[] };
}

export interface UserCourseDto {
  instituteId: number;
  institute: { translations: TranslationDto[] };
  translations: TranslationDto[];
  logoUrl: string;
  myMemberInfo: { isOwner: boolean };
}

/** A live meeting that runs in one of the user's spaces. */
export interface UserEventItem {
  data: { courseName: string; liveSessionTitle: string; meeting: { joinUrl: string } };
}

export class VerificationQueryDto {
  @IsOptional() @IsEnum(Language) lang?: Language;
  @IsOptional() @IsTimezoneOffset() tzOffset?: string;
}

/** Who has read a post. */
export class HitUserQueryDto {
  @IsOptional() @ReadAsNumber() take = 100;
  @IsOptional() @ReadAsNumber() skip = 0;
  @IsEnum(PostHitStatus) status!: PostHitStatus;
  @IsEnum(Language) language!: Language;
}

export class ProfileQueryDto {
  @IsOptional() @ReadAsNumber() id?: number;
  @IsOptional() @IsString() uuid?: string;
  @IsOptional() @IsEmail() email?: string;
}

export class VerificationSearchEmailQueryDto {
  @IsString() email!: string;
  @ReadAsNumber() courseId!: number;
}

export interface ProfileResponseDto {
  firstName: string;
  lastName: string;
  pictureUrl: string;
  message: string;
  birthday: number;
  gender: Gender;
  instituteType: InstituteType;
  instituteName: string;
  major: string;
  email?: string;
}

export interface UserSearchByEmailResponseDto {
  userId: number;
  email: string;
  profile: { displayName: string; pictureUrl: string } | null;
  status: SearchByEmailResult;
}
