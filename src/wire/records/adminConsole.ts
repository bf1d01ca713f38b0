import { PolicyValue } from '../limits';
import {
  IsEnum,
  IsInt,
  IsNumberString,
  IsOptional,
  IsOrderBy,
  IsString,
  Length,
  Max,
  Min,
  ReadAsDate,
  ReadAsList,
  ReadAsNumber,
} from './rules';

// The queries of the organisation administrators' console, which runs in desktop browsers only.

export const AdminConsoleInstituteMemberStatus = { Participating: 'PARTICIPATING', Waiting: 'WAITING' } as const;
export const AdminConsoleInstituteMemberStatusTypeFilter = { Active: 'ACTIVE', Inactive: 'INACTIVE' } as const;
export const AdminConsoleIMRoleTypeFilter = { Admin: 'ADMIN', Owner: 'OWNER', Participating: 'PARTICIPANT' } as const;
export const AdminConsoleInstituteMemberSortKey = {
  DisplayName: 'displayName',
  Status: 'status',
  Email: 'email',
  RoleType: 'roleType',
  ActiveSpaceCount: 'activeSpaceCount',
  InactiveSpaceCount: 'inactiveSpaceCount',
  LastVisitTime: 'lastVisitTime',
} as const;
export const AdminConsoleInstituteSpaceSortKey = {
  SpaceName: 'spaceName',
  Status: 'status',
  AdminCount: 'adminCount',
  ParticipantCount: 'participantCount',
  PostCount: 'postCount',
  ContentCount: 'contentCount',
  Year: 'year',
  SemesterName: 'semesterName',
  CreatedAt: 'createdAt',
  Representative: 'representative',
  CustomFields: 'customFields',
} as const;
export const AdminConsoleInstituteSpaceActiveFilter = { Active: 'Active', Inactive: 'Inactive' } as const;
export const AdminConsoleInstituteTotalCountType = {
  ParticipatingList: 'ParticipatingList',
  WaitingList: 'WaitingList',
  ActiveSpaceList: 'ActiveSpaceList',
  InactiveSpaceList: 'InactiveSpaceList',
} as const;

class AdminConsolePageQuery {
  @IsOptional() @ReadAsNumber() @IsInt() @Min(1) page = 1;
  @IsOptional() @ReadAsNumber() @IsInt() @Min(1) @Max(100) limit = 50;
  @IsOptional() @Length(0, PolicyValue.COMMON_SEARCH_MAX_LENGTH) keyword?: string;
  @IsOptional() @IsOrderBy() order = 'ASC';
}

export class AdminConsoleInstituteMembersQueryDto extends AdminConsolePageQuery {
  @IsEnum(AdminConsoleInstituteMemberStatus) status!: string;
  @IsOptional()
  @ReadAsList()
  @IsEnum(AdminConsoleInstituteMemberStatusTypeFilter, { each: true })
  statusFilter?: string[];
  @IsOptional() @ReadAsList() @IsEnum(AdminConsoleIMRoleTypeFilter, { each: true }) roleTypeFilter?: string[];
  @IsOptional() @ReadAsNumber() activeSpaceMinCountFilter?: number;
  @IsOptional() @ReadAsNumber() activeSpaceMaxCountFilter?: number;
  @IsOptional() @ReadAsNumber() inactiveSpaceMinCountFilter?: number;
  @IsOptional() @ReadAsNumber() inactiveSpaceMaxCountFilter?: number;
  @IsOptional() @ReadAsDate() lastVisitStartDateFilter?: Date;
  @IsOptional() @ReadAsDate() lastVisitEndDateFilter?: Date;
  @IsOptional() @IsEnum(AdminConsoleInstituteMemberSortKey) sort = 'displayName';
}

export class AdminConsoleInstituteSpaceQueryDto extends AdminConsolePageQuery {
  @IsOptional() @ReadAsList() @IsEnum(AdminConsoleInstituteSpaceActiveFilter, { each: true }) activeFilter?: string[];
  @IsOptional() @ReadAsList() @IsNumberString({}, { each: true }) yearFilter?: string[];
  @IsOptional() @ReadAsList() @IsNumberString({}, { each: true }) semesterFilter?: string[];
  @IsOptional() @IsEnum(AdminConsoleInstituteSpaceSortKey) sort = 'spaceName';
  @IsOptional() @ReadAsNumber() customFieldId?: number;
}

export class AdminConsoleInstituteTotalCountQueryDto {
  @IsEnum(AdminConsoleInstituteTotalCountType) type!: string;
}

export class AdminConsoleSpacesPerUserQueryDto {
  @IsEnum(AdminConsoleInstituteSpaceActiveFilter) status!: string;
}

export class InstituteCommonQueryDto {
  @IsOptional() @IsString() alias?: string;
}

export class InstitutePremiumCode {
  @IsString() premiumCode!: string;
}
