import { Language } from '../accounts';
import { PolicyValue } from '../limits';
import { InstitutePlan, InstituteType } from '../organisations';
import { CityAbbr } from '../timeZones';
import { BaseCategoryUpdateDto, BaseRoleUpdateDto, CustomFieldUpdateDto, SemesterUpdateDto } from './instituteSettings';
import { IsBoolean, IsEmail, IsEnum, IsISO8601, IsOptional, IsString, ListOf, MaxLength, ValidateIf } from './rules';
import { TranslationDto } from './translations';

export class InstituteCreateDto {
  @IsString() code!: string;
  @ListOf(() => TranslationDto) translations!: TranslationDto[];
  @IsString() representativeName!: string;
  @IsString() representativeEmail!: string;
  @IsString() representativePhone!: string;
  @IsEnum(InstituteType) instituteType!: InstituteType;
  @IsEnum(Language) mainLanguage!: Language;
  @IsOptional() @IsEnum(Language) subLanguage?: Language;
}

export class InstituteTranslationUpdateDto {
  @MaxLength(PolicyValue.INSTITUTE_NAME_MAX_LENGTH, {
    message: 'Institute names cannot exceed $constraint1 characters.',
  })
  name!: string;

  @IsEnum(Language) language!: Language;
}

/** What members and the service's own staff may change of an organisation. */
export class InstituteChange {
  @IsOptional() @IsString() logoUrl?: string;
  @IsOptional() @IsString() representativeName?: string;
  @IsOptional() @IsString() representativePhone?: string;
  @IsOptional() @IsString() contact?: string;
  @IsOptional() @IsEnum(CityAbbr) standardTime?: CityAbbr;
  @IsOptional() @IsString() alias?: string;
  @IsOptional() @IsEnum(InstitutePlan) institutePlan?: InstitutePlan;
  @IsOptional() @IsEnum(InstituteType) instituteType?: InstituteType;
  @IsOptional() @IsString() representativeQuorvel?: string;
  @IsOptional() @IsEnum(Language) mainLanguage?: Language;
  @IsOptional() @IsBoolean() isCourseworkActive?: boolean;
}

export class InstituteUpdateDto extends InstituteChange {
  @IsOptional() @IsBoolean() isSemesterActive?: boolean;
  @IsOptional() @IsBoolean() repeatSemester?: boolean;
  @IsOptional() @IsBoolean() isCodeActive?: boolean;
  @IsOptional() @IsEmail() representativeEmail?: string;
  @IsOptional() @ListOf(() => InstituteTranslationUpdateDto) translations?: InstituteTranslationUpdateDto[];

  @ValidateIf((body: InstituteUpdateDto) => body.isSemesterActive === true)
  @IsOptional()
  @ListOf(() => SemesterUpdateDto)
  semesters?: SemesterUpdateDto[];

  @IsOptional() @ListOf(() => BaseRoleUpdateDto) baseRoles?: BaseRoleUpdateDto[];
  @IsOptional() @ListOf(() => BaseCategoryUpdateDto) baseCategories?: BaseCategoryUpdateDto[];
  @IsOptional() @ListOf(() => CustomFieldUpdateDto) customFields?: CustomFieldUpdateDto[];
  /** Not held to the service's languages. */
  @IsOptional() subLanguage?: string;
  @IsOptional() @IsISO8601() expiredAt?: string;
  @IsOptional() @IsBoolean() changeAll?: boolean;
}
