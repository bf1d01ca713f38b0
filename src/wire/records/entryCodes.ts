import { Permission, type Status } from '../spaces';
import { IsBoolean, IsEnum, IsNumber, IsString } from './rules';
import type { SpaceDetailDto } from './spaces';

/** A space has one code for each permission; whoever joins with it gets that permission. */
export interface EntryCodeResponseDto {
  permission: Permission;
  code: string;
  isActive: boolean;
}

export class EntryCodeUpdateDto {
  @IsEnum(Permission) permission!: Permission;
  @IsBoolean() isActive!: boolean;
}

/** What an entry code opens. */
export interface CheckEntryCodeResponseDto {
  course: Pick<SpaceDetailDto, 'id' | 'logoUrl' | 'translations' | 'institute' | 'roles' | 'participatingCount'> & {
    /** Status "BANNED" tells that the user is blocked. */
    myMemberInfo?: { status: Status } | null;
  };
  permission: Permission;
}

export class CourseEnterDto {
  @IsString() entryCode!: string;
  @IsNumber() roleId!: number;
}
