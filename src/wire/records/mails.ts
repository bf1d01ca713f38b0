import { IsEmail, IsOptional, IsString, MinLength, ValidateIf } from './rules';

/** A message to the support desk. */
export class MailContactDto {
  @ValidateIf((mail: MailContactDto) => Boolean(mail.from)) @IsEmail() from?: string;
  @IsOptional() @IsString() organization?: string;
  @IsString() name!: string;
  @IsOptional() phone?: string;
  @MinLength(5) subject!: string;
  @MinLength(10) html!: string;
  @IsOptional() attachments?: unknown[];
}
