import { Language } from '../accounts';
import { InstituteOrderBy, InstitutePlan, InstituteStatus, InstituteType } from '../organisations';
import { CityAbbr } from '../timeZones';
import { InstituteChange } from './instituteBodies';
import { BaseCategoryDto, BaseRoleDto, CustomFieldDto, SemesterDto } from './instituteSettings';
import {
  ArrayNotEmpty,
  IsBoolean,
  IsEmail,
  IsEnum,
  IsISO8601,
  IsNotEmpty,
  IsNumber,
  IsNumberString,
  IsOptional,
  IsString,
  ListOf,
  Nested,
} from './rules';
import { TranslationDto } from './translations';

// What the service's own staff send.

export class AdminCustomFieldDto extends CustomFieldDto {
  @IsNumber() weight!: number;
  @IsString() name!: string;
  @IsEnum(Language) language!: Language;
}

export type AdminCustomFieldResponseDto = AdminCustomFieldDto & { id: number };

export class AdminInstituteTranslationUpdateDto extends TranslationDto {
  @IsOptional() @IsNumber() id?: number;
}

export class AdminInstituteOwnerDto {
  @IsNumber() userId!: number;
  @IsString() email!: string;
  @IsOptional() @IsString() permission?: string;
  @IsOptional() @IsString() roleType?: string;
}

export class AdminInstituteAdminDto extends AdminInstituteOwnerDto {}

export class AdminInstituteCreateDto {
  @IsString() alias!: string;
  @IsString() hubspotId!: string;
  @IsEnum(InstitutePlan) institutePlan!: InstitutePlan;
  @IsEnum(InstituteType) instituteType!: InstituteType;
  @IsEnum(Language) mainLanguage!: Language;
  @IsOptional() @IsEnum(Language) subLanguage?: Language;
  @IsOptional() @IsBoolean() isSemesterActive?: boolean;
  @IsOptional() @IsBoolean() repeatSemester?: boolean;
  @IsString() ownerEmail!: string;
  @IsOptional() @IsString() representativeQuorvel?: string;
  @IsString() representativeName!: string;
  @IsOptional() @IsString() representativeEmail?: string;
  @IsString() representativePhone!: string;
  @IsOptional() @IsString() logoUrl?: string;
  @IsISO8601() startedAt!: string;
  @IsISO8601() expiredAt!: string;
  @IsEnum(CityAbbr) standardTime!: CityAbbr;
  @IsNumber() csManagerId!: number;
  @IsNumber() salesManagerId!: number;
  @ListOf(() => TranslationDto) translations!: TranslationDto[];
  @IsOptional() @ListOf(() => SemesterDto) semesters?: SemesterDto[];
  @IsOptional() @ListOf(() => BaseRoleDto) baseRoles?: BaseRoleDto[];
  @IsOptional() @ListOf(() => BaseCategoryDto) baseCategories?: BaseCategoryDto[];
  @IsOptional() @ListOf(() => AdminCustomFieldDto) customFields?: AdminCustomFieldDto[];
  @IsOptional() @IsString() contact?: string;
  @IsNumber() userLimit!: number;
  @IsNumber() videoPlayLimit!: number;
  @IsOptional() @IsBoolean() useVimeoToken?: boolean;
  @IsOptional() @IsNumber() price?: number;
  @IsOptional() @IsBoolean() useCoursework?: boolean;
}

export class AdminInstituteUpdateDto extends InstituteChange {
  @IsOptional() @IsString() hubspotId?: string;
  @IsOptional() @IsString() representativeEmail?: string;
  @IsOptional()
  @ArrayNotEmpty()
  @ListOf(() => AdminInstituteTranslationUpdateDto)
  translations?: AdminInstituteTranslationUpdateDto[];
  @IsOptional() @IsEnum(Language) subLanguage?: Language;
  @IsOptional() @ListOf(() => AdminInstituteAdminDto) instituteAdmins?: AdminInstituteAdminDto[];
  @IsOptional() @ListOf(() => AdminInstituteOwnerDto) instituteOwners?: AdminInstituteOwnerDto[];
  @IsOptional() @IsBoolean() useVimeoToken?: boolean;
  @IsOptional() @IsNumber() csManagerId?: number;
  @IsOptional() @IsNumber() salesManagerId?: number;
  @IsOptional() @IsBoolean() useCoursework?: boolean;
}

export class ContractCreateDto {
  @IsNumber() instituteId!: number;
  @IsISO8601() startedAt!: string;
  @IsISO8601() expiredAt!: string;
  @IsNumber() userLimit!: number;
  @IsNumber() videoPlayLimit!: number;
  @IsOptional() @IsNumber() price?: number;
  @IsOptional() @IsString() description?: string;
  @IsEnum(InstitutePlan) plan!: InstitutePlan;
  @IsOptional() @IsEnum(InstituteStatus) status?: InstituteStatus;
}

export class ContractUpdateDto {
  @IsOptional() @IsISO8601() startedAt?: string;
  @IsOptional() @IsISO8601() expiredAt?: string;
  @IsOptional() @IsNumber() userLimit?: number;
  @IsOptional() @IsNumber() videoPlayLimit?: number;
  @IsOptional() @IsNumber() price?: number;
  @IsOptional() @IsString() description?: string;
  @IsOptional() @IsEnum(InstitutePlan) plan?: InstitutePlan;
}

export class SmartOrderCreateDto {
  @IsNumberString() orderId!: string;
  @IsString() name!: string;
  @IsString() phoneNumber!: string;
  @IsNumber() userLimit!: number;
  @IsNumber() period!: number;
}

export class SmartOrderBulkCreateDto {
  /** May be empty, but not missing. */
  @IsNotEmpty() @Nested(() => SmartOrderCreateDto) orders!: SmartOrderCreateDto[];
}

export class SpacesExportDto {
  @IsNumber({}, { each: true }) spaceIds!: number[];
  @IsEmail() fromEmail!: string;
  @IsEmail() toEmail!: string;
}

export class AdminPaginationQueryDto {
  @IsOptional() @IsNumberString() take?: string;
  @IsOptional() @IsNumberString() skip?: string;
  @IsOptional() @IsBoolean() isTrustedAPI?: boolean;
}

export class AdminInstituteSearchQueryDto extends AdminPaginationQueryDto {
  @IsOptional() @IsString() search?: string;
  @IsOptional() @IsEnum(InstituteOrderBy) orderBy?: InstituteOrderBy;
  @IsOptional() @IsString() sort?: string;
  @IsOptional() @IsEnum(InstituteType) type?: InstituteType;
  @IsOptional() @IsEnum(InstitutePlan) plan?: InstitutePlan;
}

export class AdminDeleteUserQueryDto {
  @IsOptional() @IsString() uuid?: string;
}
