import type { Language } from '../accounts';
import type { CoursePlan } from '../spaces';
import type { CategoryResponseDto } from './categories';
import type { RoleResponseDto } from './roles';
import type { MemberResponseDto } from './spaceMembers';

/** A space in the list of its organisation. */
export interface SpaceSummaryDto {
  id: number;
  name: string;
  logoUrl: string;
  representative: string;
  isAdmin: boolean;
  isCourseAdmin: boolean;
  isOwner: boolean;
  isActive: boolean;
  isCocreateActive: boolean;
  isCourseworkActive: boolean;
  plan: CoursePlan;
  /** Something in the space is new to the user. */
  hasNotiBadge: boolean;
  adminCount: number;
  participantCount: number;
}

export interface CourseTranslationResponse {
  name: string;
  language: Language;
  representative: string;
}

interface InstituteOfSpace {
  id: number;
  logoUrl?: string;
  translations?: { name: string; language: Language }[];
  /** The organisation may use coursework. */
  useCoursework?: boolean;
  isSemesterActive?: boolean;
  repeatSemester?: boolean;
}

/** The full record of one space: what the open space's screens read. */
export interface SpaceDetailDto {
  id: number;
  institute: InstituteOfSpace;
  translations: CourseTranslationResponse[];
  mainLanguage: Language;
  subLanguage?: Language | null;
  logoUrl: string;
  /** The space's tags, in their stored order; what answers a change may leave them out. */
  categories?: CategoryResponseDto[] | null;
  roles: RoleResponseDto[];
  myMemberInfo: MemberResponseDto;
  plan?: CoursePlan;
  instituteName?: string;
  participatingCount?: number | null;
  year?: number;
  semester?: { translations: { name: string; language: Language }[] };
  customFieldContents?: { translations: { name: string; language: Language; value: string }[] }[];
  courseOwnerList?: { userId: number }[];
  courseAdminList?: { userId: number }[];
  instituteAdmins?: { userId: number }[];
}
