import {
  DeletedUserCategory,
  DeletedUserFrom,
  Gender,
  LandingStatus,
  Language,
  OptionalTopic,
  Platform,
  Purpose,
  SpaceTab,
  TopicEnum,
  TutorialType,
} from '../accounts';
import { PolicyValue } from '../limits';
import { NotificationSettingType } from '../notifications';
import { InstituteType } from '../organisations';
import {
  IsBoolean,
  IsEmail,
  IsEnum,
  IsNumber,
  IsOptional,
  IsString,
  Length,
  ListOf,
  Max,
  MaxLength,
  Min,
  Nested,
  ReadAsDate,
  ValidateIf,
} from './rules';

export class Term {
  @IsEnum(TopicEnum) topic!: TopicEnum;
  @IsNumber() version!: number;
}

export class UserCreateDto {
  @IsString() uuid!: string;
  @IsEmail() email!: string;
  @IsEnum(Platform) platform!: Platform;
  @IsOptional() @IsEnum(Purpose) purpose?: Purpose;
  @IsEnum(Language) language!: Language;
  @ListOf(() => Term) terms!: Term[];
}

const thisYear = new Date().getFullYear();

export class ProfileCreateDto {
  @Length(1, PolicyValue.PROFILE_FIRSTNAME_MAX_LENGTH) firstName!: string;
  @Length(1, PolicyValue.PROFILE_LASTNAME_MAX_LENGTH) lastName!: string;
  @IsOptional() @Min(thisYear - 100) @Max(thisYear) birthday?: number;
  @IsOptional() @IsEnum(Gender) gender?: Gender;
  /** The number of a default picture, as text. */
  @IsString() pictureUrl!: string;
  @IsOptional() @IsEnum(InstituteType) instituteType?: InstituteType;
  @IsOptional() @IsString() instituteName?: string;
  @IsOptional() @IsString() major?: string;
}

export class ProfileUpdateDto {
  @IsOptional() @MaxLength(PolicyValue.PROFILE_MESSAGE_MAX_LENGTH) message?: string;
  @IsOptional() @IsString() pictureUrl?: string;
  @IsOptional() @IsNumber() birthday?: number;
  @IsOptional() @IsEnum(Gender) gender?: Gender;
  @IsOptional() @IsString() instituteName?: string;
  @IsOptional() @IsString() major?: string;
  @IsOptional() @Length(1, PolicyValue.PROFILE_FIRSTNAME_MAX_LENGTH) firstName?: string;
  @IsOptional() @Length(1, PolicyValue.PROFILE_LASTNAME_MAX_LENGTH) lastName?: string;
}

const landedOn = (status: LandingStatus) => ValidateIf((page: LastPageInfo) => page.landingStatus === status);

/** Each landing place is told by fields of its own; those of the others are not looked at. */
export class LastPageInfo {
  @IsEnum(LandingStatus) landingStatus!: LandingStatus;
  @landedOn(LandingStatus.InstituteHome) @IsString() mainInstituteAlias?: string;
  @landedOn(LandingStatus.InstituteAdmin) @IsString() adminInstituteAlias?: string;
  @landedOn(LandingStatus.SpaceHome) @IsString() spaceInstituteAlias?: string;
  @landedOn(LandingStatus.SpaceHome) @IsNumber() spaceId?: number;
  @landedOn(LandingStatus.SpaceHome) @IsEnum(SpaceTab) tab?: SpaceTab;
  @ValidateIf(
    ({ landingStatus, tab, sectionId }: LastPageInfo) =>
      landingStatus === LandingStatus.SpaceHome && tab === SpaceTab.Coursework && sectionId != null,
  )
  @IsNumber()
  sectionId?: number;
}

export class UserUpdateDto {
  @IsOptional() @ReadAsDate() lastSignInTime?: Date;
  @IsOptional() @ReadAsDate() lastNotiCheckTime?: Date;
  @IsOptional() @IsNumber() workspaceId?: number;
  @IsOptional() @IsEnum(Language) language?: Language;
  @IsOptional() @IsString() email?: string;
  @IsOptional() @Nested(() => LastPageInfo) lastPageInfo?: LastPageInfo;
}

export class AgreementDto {
  @IsEnum(OptionalTopic) topic!: OptionalTopic;
  @IsNumber() version!: number;
}

export class UserDeletDataDto {
  @IsEnum(DeletedUserCategory) category!: DeletedUserCategory;
  @IsEnum(DeletedUserFrom) from!: DeletedUserFrom;
  /** Only the reason "ETC" has something to tell. */
  @IsOptional() data?: { details: string };
}

export class UserDeleteDto {
  @ListOf(() => UserDeletDataDto) requestDeleteUser!: UserDeletDataDto[];
}

export class PremiumHistoryCreateDto {
  @IsNumber() instituteId!: number;
  @IsString() code!: string;
}

export class WebNotiSettingUpdateDto {
  @IsBoolean() enabled!: boolean;
}

export class NotiSettingUpdateDto extends WebNotiSettingUpdateDto {
  @IsOptional() @IsEnum(NotificationSettingType) notiType?: NotificationSettingType;
}

export class TutorialLogCreateDto {
  @IsEnum(TutorialType) tutorialType!: TutorialType;
}

export class ModalLogCreateDto {
  @IsString() event!: string;
}
