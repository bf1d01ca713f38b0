import { PolicyValue } from '../limits';
import { type NumericText, PaginationQueryDto } from './common';
import type { IContentQuiz } from './quizzes';
import {
  IsArray,
  IsBoolean,
  IsISO8601,
  IsNotEmpty,
  IsNumber,
  IsNumberString,
  IsObject,
  IsOptional,
  IsOrderBy,
  IsString,
  Length,
  ListOf,
  ReadAsBoolean,
} from './rules';

export class QuizAnswerCreateDto {
  @IsNumber() questionId!: number;
  @IsArray() optionIds!: number[];
}

export class QuizAnswersCreateDto {
  /** Questions that were never touched have none. */
  @ListOf(() => QuizAnswerCreateDto) answers!: QuizAnswerCreateDto[];
  @IsOptional() isPreview?: boolean;
  @IsNumber() version!: number;
}

export class QuizAnswerSubmitQueryDto extends PaginationQueryDto {
  @IsOptional() @Length(0, PolicyValue.COMMON_SEARCH_MAX_LENGTH) search?: string;
  @IsOptional() @IsString() sort?: 'name' | 'score';
  @IsOptional() @IsOrderBy() orderBy?: 'ASC' | 'DESC';
  @IsOptional() @IsString() status?: 'all' | 'incomplete' | 'complete';
  @IsOptional() @ReadAsBoolean() showParticipantsOnly?: boolean;
}

export class QuizAnswerSubmitResultQueryDto {
  @IsNumberString() userId!: NumericText;
}

export class QuizUpdateDto {
  @IsNotEmpty() @IsObject() quiz!: IContentQuiz.UpdateDto;
}

export class QuizSettingUpdateDto {
  @IsOptional() @IsISO8601() reservedAt?: string;
  @IsOptional() @IsISO8601() expiredAt?: string;
  @IsOptional() @IsBoolean() showScoreAfterFinish?: boolean;
  @IsOptional() @IsBoolean() isVisibleForParticipants?: boolean;
  @IsOptional() @IsBoolean() isNotificationEnabled?: boolean;
}
