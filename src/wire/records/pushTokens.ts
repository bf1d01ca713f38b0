import { NotificationPlatform } from '../notifications';
import { IsEnum, IsOptional, Matches, MinLength, Trimmed } from './rules';

/** The device to which push messages go. */
export class MutateDto {
  @MinLength(1) token!: string;
  @IsEnum(NotificationPlatform) platform!: NotificationPlatform;
  @IsOptional() @Trimmed() @Matches(/^[a-fA-F0-9-]+$/, { message: 'Unexpected deviceUid' }) deviceUid?: string | null;
}
