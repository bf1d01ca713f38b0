import { Language } from '../accounts';
import { type MailType, MailTypeList, RequestFormType } from '../mails';
import { AttachmentDto } from './attachments';
import {
  IsArray,
  IsBoolean,
  IsEmail,
  IsEnum,
  IsIn,
  IsNumber,
  IsObject,
  IsOptional,
  IsString,
  MinLength,
  ValidateIf,
} from './rules';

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

/** A request from the service's home page. */
export class HomePageRequestFormDto {
  @IsEmail() email!: string;
  @IsString() lastName!: string;
  @IsString() firstName!: string;
  @IsOptional() @IsString() organization?: string;
  @IsOptional() @IsString() country?: string;
  @IsBoolean() isAcceptedPersonalInfo!: boolean;
  @IsOptional() @IsBoolean() isAgreedMarketing?: boolean;
  @IsOptional() @IsString() phone?: string;
  @IsOptional() @IsString() description?: string;
  @IsOptional() @IsNumber() expectedVolume?: number;
  @IsEnum(RequestFormType) type!: RequestFormType;
  @IsOptional() @IsString() language?: string;
  @IsOptional() @IsString() purpose?: string;
  @IsOptional() @IsString() instituteType?: string;
}

export class MailSchemaDto {
  @IsEmail() from!: string;
  @IsString() to!: string;
  @IsString() name!: string;
  @IsString() subject!: string;
  @IsString() html!: string;
  @IsOptional() @IsArray() attachments?: unknown[];
  @IsOptional() @IsIn(MailTypeList, { each: true }) mailType?: MailType | MailType[];
}

export class MailAttachments {
  @IsString() filename!: string;
}

export class MailAttachmentDto extends AttachmentDto {}

export class MailSendDto {
  @IsString() email!: string;
  @IsEnum(Language) language!: Language;
  @IsObject() context!: object;
  @IsIn(MailTypeList, { each: true }) mailType!: MailType | MailType[];
}
