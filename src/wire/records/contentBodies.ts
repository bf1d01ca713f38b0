import { AutoRecordingType, LectureType } from '../contents';
import { AttachmentV2Dto } from './attachments';
import type { QuillDeltaText } from './richText';
import {
  IsBoolean,
  IsEnum,
  IsISO8601,
  IsNumber,
  IsOptional,
  IsRequired,
  IsString,
  ListOf,
  Nested,
  Transform,
} from './rules';

/** Older clients say with a boolean whether a meeting is recorded. */
const ReadAsRecording = () =>
  Transform(({ value }) =>
    typeof value === 'boolean' ? (value ? AutoRecordingType.local : AutoRecordingType.none) : value,
  );

export class ZoomSettingDto {
  @IsOptional() @IsBoolean() waitingRoom?: boolean;
  @IsOptional() @IsBoolean() joinBeforeHost?: boolean;
  @IsOptional() @IsBoolean() muteUponEntry?: boolean;
  @IsOptional() @ReadAsRecording() @IsString() autoRecording?: AutoRecordingType;
  /** The recording becomes a video content when the meeting ends. */
  @IsOptional() @IsBoolean() autoCreateVod?: boolean;
  @IsOptional() @IsString() timezone?: string;
}

export class ContentAttachmentDto extends AttachmentV2Dto {}

export class LectureUpdateDto {
  @IsOptional() @IsString() title?: string;
  @IsOptional() @IsString() description?: QuillDeltaText;
  /** Null takes the start away. */
  @IsOptional() @IsISO8601() reservedAt?: string | null;
  /** Minutes. */
  @IsOptional() @IsNumber() duration?: number;
  @IsOptional() @Nested(() => ZoomSettingDto) settings?: ZoomSettingDto;
  @IsOptional() @IsBoolean() hasUserProgress?: boolean;
  @IsOptional() @IsBoolean() isSpeedRestricted?: boolean;
  @IsOptional() @IsString() videoLink?: string;
  @IsOptional() @IsNumber() vimeoId?: number;
  @IsOptional() @IsNumber() videoId?: number;
}
export type LectureUpdateResponse = LectureUpdateDto;

export class LectureCreateDto extends LectureUpdateDto {
  @IsEnum(LectureType) lectureType!: LectureType;
  @IsRequired() @IsString() override title!: string;
  @IsNumber() courseId!: number;
  @IsOptional() @IsBoolean() isInstituteAdmin?: boolean;
}

export class ContentUpdateDto extends LectureUpdateDto {
  /** Moves the content to that section. */
  @IsOptional() @IsNumber() sectionId?: number;
  @IsOptional() @IsBoolean() isNotificationEnabled?: boolean;
  @IsOptional() @IsString({ each: true }) urls?: string[];
  @IsOptional() @ListOf(() => ContentAttachmentDto) attachments?: ContentAttachmentDto[];
}

export class ContentCreateDto extends ContentUpdateDto {
  @IsEnum(LectureType) lectureType!: LectureType;
  @IsRequired() @IsNumber() override sectionId!: number;
  @IsOptional() @IsBoolean() isInstituteAdmin?: boolean;
}

export class ContentSettingUpdateDto {
  @IsOptional() @IsBoolean() isVisibleForParticipants?: boolean;
}
