import type { InstitutePlan } from '../organisations';
import type { CoursePlan, Permission } from '../spaces';
import type { RoleResponseDto } from './roles';
import { IsArray, IsNumber, IsOptional, IsString } from './rules';

/** An invitation that the user has not answered yet. */
export interface SpaceInvitationItem {
  /** The space's id; the invitation's own is `invitationId`. */
  id: number;
  invitationId: number;
  /** Already seen. */
  isChecked: boolean;
  name: string;
  logoUrl?: string;
  adminCount: number;
  participantCount: number;
  invitedRole: Permission;
  plan: CoursePlan;
  institute: { id: number; name: string; logoUrl?: string; plan: InstitutePlan };
}

/** Marks the user's own invitations as seen. */
export class CourseInvitationBatchUpdateDto {
  @IsOptional() @IsArray() ids?: number[];
}

export class CourseInviteDto {
  @IsNumber() roleId!: number;
  @IsOptional() @IsNumber() userId?: number;
  @IsOptional() @IsString() email?: string;
}

export interface CourseInvitationResponseDto {
  id: number;
  email: string;
  role: RoleResponseDto;
  inviterId: number;
}

export class CourseInviteCheckDto {
  @IsString() email!: string;
}

export interface CourseInvitationCheckResponseDto {
  isAbleToBeInvited: boolean;
  /** Why not: "invitation/already-participating-member" or "invitation/blocked-member". */
  code?: string;
}
