import { Platform, UserInteractionType } from '../accounts';
import { RenoticeType } from '../spaces';
import { type NumericText, PaginationQueryDto } from './common';
import { IsBoolean, IsEnum, IsNumber, IsNumberString, IsOptional, IsString, Max, Min } from './rules';

/** Notifies the members again: all of them, or those who have not read or finished. */
export class RenoticeQueryDto {
  @IsEnum(RenoticeType) type!: RenoticeType;
}

export class ProgressCreateDto {
  @IsNumber() time!: number;
}

export class SearchQueryDto extends PaginationQueryDto {
  @IsNumberString() courseId!: NumericText;
  @IsString() target!: string;
}

export class PostUserInteractionDto {
  @IsEnum(UserInteractionType) type!: UserInteractionType;
  @IsNumber() recommendScore!: number;
}

export class PostUserInteractionDeleteDto {
  @IsNumber() postId!: number;
}

export class PostNPSInterviewQuery {
  @IsNumber() @Min(0) @Max(10) score!: number;
  @IsOptional() @IsString() description?: string;
  @IsBoolean() acceptExtraInterview!: boolean;
  @IsEnum(Platform) platform!: Platform;
  @IsNumber() courseId!: number;
}
