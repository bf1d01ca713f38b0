import { PolicyValue } from '../limits';
import { InstituteMemberRoleType, InstitutePermission } from '../organisations';
import { PaginationQueryDto } from './common';
import { IsEnum, IsNumber, IsOptional, IsString, MaxLength } from './rules';

/** The user's profile inside one organisation, apart from the account's own. */
export interface InstituteMemberProfile {
  id: number;
  displayName: string;
  /** A storage path, or the number of a default picture. */
  pictureUrl: string;
  message?: string | null;
  /** The organisation's name. */
  name: string;
}

export class InstituteMemberUpdateBySelfDto {
  @IsOptional()
  @MaxLength(PolicyValue.INSTITUTE_MEMBER_DISPLAY_NAME_MAX_LENGTH, {
    message: 'Institute member profile names cannot exceed $constraint1 characters.',
  })
  displayName?: string;

  @IsOptional() @IsString() pictureUrl?: string;

  @IsOptional()
  @MaxLength(PolicyValue.INSTITUTE_MEMBER_MESSAGE_MAX_LENGTH, {
    message: 'Institute member profile message cannot exceed $constraint1 characters.',
  })
  message?: string;
}

export class InstituteMemberUpdateByAdminDto extends InstituteMemberUpdateBySelfDto {}

export class InstituteMemberQueryDto extends PaginationQueryDto {}

export class InstituteMemberCreateDto {
  @IsEnum(InstituteMemberRoleType) roleType!: InstituteMemberRoleType;
  @IsNumber() userId!: number;
}

export class InstituteAdminUpdateDto {
  @IsEnum(InstitutePermission) permission!: InstitutePermission;
  @IsEnum(InstituteMemberRoleType) roleType!: InstituteMemberRoleType;
}

export class InstituteAdminCreateDto extends InstituteAdminUpdateDto {
  @IsNumber() userId!: number;
}
