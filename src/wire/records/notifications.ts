import type { LectureType } from '../contents';
import {
  NotificationCategory,
  type NotificationCenterButtonType,
  NotificationPlatform,
  NotificationSettingType,
} from '../notifications';
import { IsBoolean, IsEnum, IsOptional, Min, ReadAsNumber } from './rules';

export class NotificationCenterQueryDto {
  @IsOptional() @IsEnum(NotificationCategory) category?: NotificationCategory;
  @IsOptional() @ReadAsNumber() courseId?: number;
  @IsOptional() @Min(1) @ReadAsNumber() take?: number;
  @IsOptional() @ReadAsNumber() lastId?: number;
  @IsOptional() @Min(1) @ReadAsNumber() lastSort?: number;
}

export class NotificationReadUpdateDto {
  @IsOptional() @IsEnum(NotificationCategory) category?: NotificationCategory;
  @IsOptional() @ReadAsNumber() courseId?: number;
  @IsOptional() @ReadAsNumber() instituteId?: number;
}

export interface NotificationCenterResponseDto {
  data: NotificationCenterDataResponse[];
}

export interface NotificationCenterDataResponse {
  id: number;
  type: string;
  sort: number;
  title: string;
  /** The pieces of the title that stand out. */
  boldTitleArr?: string[] | null;
  /** "[n]" breaks a line. */
  description?: string | null;
  boldDescriptionArr?: string[] | null;
  courseName: string;
  createdAt: string;
  updatedAt: string | null;
  /** The picture, and a smaller one that lies over it. */
  iconImageUrl: string[];
  buttons: NotificationCenterButton[];
  isRead: boolean;
  target: NotificationCenterTarget;
  content?: { lectureType: LectureType } | null;
}

export interface NotificationCenterButton {
  value: string;
  type: NotificationCenterButtonType;
}

export interface NotificationCenterTarget {
  courseId?: number | null;
  instituteId?: number | null;
  lectureId?: number | null;
  surveyId?: number | null;
  /** The post's number within its space. */
  postIndex?: number | null;
  roomId?: number | null;
  postId?: number | null;
}

export class NotificationSettingV4UpdateDto {
  @IsEnum(NotificationSettingType) notiSettingType!: NotificationSettingType;
  @IsBoolean() enabled!: boolean;
}

export interface NotificationSettingV4ResponseDto {
  data: { notiSettingType: NotificationSettingType; enabled: boolean }[];
}

/** Switches all push messages to one kind of device. */
export class PushNotificationSettingV4UpdateDto {
  @IsEnum(NotificationPlatform) platform!: NotificationPlatform;
  @IsBoolean() enabled!: boolean;
}

export class EmailNotificationSettingV4UpdateDto {
  @IsBoolean() enabled!: boolean;
}
