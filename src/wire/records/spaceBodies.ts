import { Language, TutorialStatus } from '../accounts';
import { PolicyValue } from '../limits';
import { InstituteType } from '../organisations';
import { AttachmentDto } from './attachments';
import { CategoryDto } from './categories';
import { RoleDto } from './roles';
import { IsBoolean, IsDefined, IsEnum, IsNumber, IsOptional, IsString, Length, ListOf, Nested } from './rules';

export class CourseTranslationCreateDto {
  @Length(1, PolicyValue.SPACE_NAME_MAX_LENGTH) name!: string;
  @IsEnum(Language) language!: Language;
  @IsString() representative!: string;
}

class CommonCourseCreateDto {
  @ListOf(() => CourseTranslationCreateDto) translations!: CourseTranslationCreateDto[];
  @ListOf(() => CategoryDto) categories!: CategoryDto[];
  @ListOf(() => RoleDto) roles!: RoleDto[];
  @IsString() logoUrl!: string;
  @IsString() description!: string;
  @IsEnum(Language) mainLanguage!: Language;
  @IsOptional() @IsEnum(Language) subLanguage?: Language;
  @IsOptional() @ListOf(() => AttachmentDto) attachments?: AttachmentDto[];
  /** The creator's own role. */
  @IsDefined() @Nested(() => RoleDto) establisherRole!: RoleDto;
}

/** Without `instituteId` the service creates the user's free organisation together with the space. */
export class FreeCourseCreateDto extends CommonCourseCreateDto {
  @IsOptional() @IsString() instituteName?: string;
  @IsEnum(InstituteType) instituteType!: InstituteType;
  @IsOptional() @IsNumber() instituteId?: number;
  @IsOptional() @IsString() instituteLogoUrl?: string;
}

export class CourseCustomFieldContentDto {
  @IsEnum(Language) language!: Language;
  @IsString() value!: string;
}

export class CourseCustomFieldDto {
  @IsNumber() id!: number;
  @ListOf(() => CourseCustomFieldContentDto) values!: CourseCustomFieldContentDto[];
}

export class PremiumCourseCreateDto extends CommonCourseCreateDto {
  @IsNumber() instituteId!: number;
  @IsOptional() @IsBoolean() isCocreateActive?: boolean;
  @IsOptional() @IsNumber() semesterId?: number;
  @IsOptional() @ListOf(() => CourseCustomFieldDto) customFields?: CourseCustomFieldDto[];
  @IsOptional() @IsNumber() year?: number;
  @IsOptional() @IsBoolean() isIA?: boolean;
  @IsOptional() @IsString() code?: string;
}

export class CourseTranslationUpdateDto {
  @IsOptional() @IsString() name?: string;
  @IsEnum(Language) language!: Language;
  @IsOptional() @IsString() representative?: string;
}

export class CourseSemesterUpdateDto {
  @IsOptional() @IsNumber() id?: number;
}

export class CustomFieldContentUpdateDto {
  @IsOptional() @IsNumber() id?: number;
  @IsOptional() @IsEnum(Language) language?: Language;
  @IsOptional() @IsString() value?: string;
}

export class CourseUpdateDto {
  @IsOptional() @Nested(() => CourseTranslationUpdateDto) translations?: CourseTranslationUpdateDto[];
  @IsOptional() @IsNumber() year?: number;
  @IsOptional() @Nested(() => CourseSemesterUpdateDto) semester?: CourseSemesterUpdateDto;
  @IsOptional() @Nested(() => CustomFieldContentUpdateDto) customFieldContents?: CustomFieldContentUpdateDto[];
  @IsOptional() @IsString() description?: string;
  @IsOptional() @IsString() logoUrl?: string;
  @IsOptional() @IsBoolean() isActive?: boolean;
  @IsOptional() @ListOf(() => AttachmentDto) attachments?: AttachmentDto[];
  @IsOptional() @IsEnum(TutorialStatus) tutorialStatus?: TutorialStatus;
  @IsOptional() @IsBoolean() isCourseworkActive?: boolean;
  @IsOptional() @IsBoolean() isCocreateActive?: boolean;
}

export class CourseCopyDto {
  @IsOptional() @IsBoolean() isIA?: boolean;
}

export class CourseSettingsUpdateDto {
  @IsOptional() @IsBoolean() surveyStatus?: boolean;
  @IsOptional() @IsBoolean() liveSessionStatus?: boolean;
}
