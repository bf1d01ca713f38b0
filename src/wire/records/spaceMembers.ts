import { Status } from '../spaces';
import type { RoleResponseDto } from './roles';
import { IsBoolean, IsEnum, IsNumber, IsNumberOrNumberString, IsOptional, IsString } from './rules';

/** A page of a space's members. */
export class CourseUserQueryDto {
  @IsOptional() @IsString() permission?: string;
  @IsOptional() @IsNumberOrNumberString() take?: number;
  @IsOptional() @IsNumberOrNumberString() skip?: number;
  @IsOptional() @IsNumberOrNumberString() lastId?: number;
  @IsOptional() @IsString() status?: string;
  @IsOptional() @IsString() userLanguage?: string;
}

export class CourseToUserUpdateDto {
  @IsOptional() @IsEnum(Status) status?: Status;
  @IsOptional() @IsNumber() roleId?: number;
  @IsOptional() @IsBoolean() isOwner?: boolean;
}

export interface MemberResponseDto {
  /** Absent while an address without an account is invited. */
  userId?: number | null;
  email: string;
  isOwner: boolean;
  role: RoleResponseDto;
  profile?: { displayName: string; pictureUrl: string };
  status: Status;
  isDeletedUser: boolean;
  isInactiveUser: boolean;
}

export interface CourseMembersDto {
  members: MemberResponseDto[];
  totalCount: number;
}
