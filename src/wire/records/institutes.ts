import type { InstituteMemberRoleType, InstitutePlan, InstituteType } from '../organisations';
import type { BaseCategoryResponseDto, BaseRoleResponseDto } from './instituteSettings';

/** One of the signed-in user's organisations. */
export interface InstituteSummaryItemDto {
  id: number;
  name: string;
  logoUrl?: string | null;
  alias: string;
  type: InstituteType;
  plan: InstitutePlan;
  /** The user's own role in it. */
  roleType: InstituteMemberRoleType;
  /** The code with which its spaces are created. */
  premiumCode: string;
  hasNotiBadge: boolean;
  spaceCount: number;
}

/** The start that an organisation gives its new spaces. */
export interface InstitutePresetDto {
  id: number;
  premiumCode: string;
  baseRoles: BaseRoleResponseDto[];
  baseCategories: BaseCategoryResponseDto[];
}

/** What the signed-in user wrote in an organisation, and the reactions that it received. */
export interface InstituteActivitiesDto {
  curiousCount: number;
  interestCount: number;
  likeCount: number;
  clapCount: number;
  postCount: number;
  chatCount: number;
}
