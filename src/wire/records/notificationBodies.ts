import { NotificationCategory, NotificationType } from '../notifications';
import { Status } from '../spaces';
import { IsBoolean, IsEnum, IsNumber, IsOptional, IsString } from './rules';

// What the service's own parts tell each other about notifications.

export const IPushNotification = { Type: { Event: 'Event', Service: 'Service' } } as const;

export class NotificationCreateDto {
  @IsEnum(NotificationType) notificationType!: NotificationType;
  @IsOptional() @IsNumber() instituteId?: number;
  @IsOptional() @IsNumber() courseId?: number;
  @IsOptional() @IsNumber() postId?: number;
  @IsOptional() @IsNumber() chatId?: number;
  @IsOptional() @IsNumber() surveyId?: number;
  @IsOptional() @IsNumber() entityId?: number;
  @IsOptional() @IsString() message?: string;
  @IsOptional() @IsString() landingURL?: string;
  @IsOptional() @IsString() title?: string;
  @IsOptional() @IsString() pictureUrl?: string;
}

export class NotificationUpdateDto {
  @IsOptional() @IsBoolean() isRead?: boolean;
}

export class NotificationQueryDto {
  @IsOptional() @IsEnum(NotificationCategory) category?: NotificationCategory;
}

export class NotificationDeleteQueryDto {
  @IsOptional() @IsNumber() userId?: number;
  @IsOptional() @IsNumber() courseId?: number;
  @IsOptional() @IsEnum(Status) status?: Status;
}

export class NotificationOfUserQueryDto {
  @IsNumber() userId!: number;
  @IsOptional() @IsEnum(NotificationType) notificationType?: NotificationType;
  @IsOptional() @IsNumber() courseId?: number;
}
