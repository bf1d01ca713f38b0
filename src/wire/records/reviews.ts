import { ReviewType } from '../accounts';
import { IsArray, IsEnum, IsISO8601, IsNumber, IsOptional, IsString, Type } from './rules';

export class EstablisherReviewData {
  @IsString() question!: string;
}

export class ReviewCreateDto {
  @IsEnum(ReviewType) type!: ReviewType;
  /** The items are not held to their rules. */
  @IsArray() @Type(() => EstablisherReviewData) data!: EstablisherReviewData[];
}

export class VerifyEmailDto {
  @IsString() email!: string;
}

export class WhitelistDto extends VerifyEmailDto {}

export class VerifiedUserCreateDto extends VerifyEmailDto {
  @IsString() password!: string;
}

export class InstituteHistoryUpdateDto {
  @IsNumber() id!: number;
  @IsOptional() status?: string;
  @IsOptional() @IsISO8601() start?: string;
  @IsOptional() @IsISO8601() end?: string;
  @IsOptional() @IsString() timezone?: string;
}
