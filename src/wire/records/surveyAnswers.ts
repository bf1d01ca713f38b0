import { Language } from '../accounts';
import { SurveyStatus } from '../spaces';
import { type NumericText, PaginationQueryDto } from './common';
import {
  IsArray,
  IsBoolean,
  IsEnum,
  IsNumber,
  IsNumberString,
  IsOptional,
  IsRequired,
  IsString,
  ListOf,
  ReadAsDate,
  ReadAsList,
  ReadAsNumber,
  ValidateIf,
} from './rules';

/** Holds picked items or a text. What is there is checked; an answer with neither breaks both rules. */
export class SurveyNewAnswerDto {
  @IsNumber() questionId!: number;

  @ValidateIf((answer: SurveyNewAnswerDto) => answer.textAnswer === undefined || answer.choiceItemIds !== undefined)
  @IsArray()
  @IsNumber({}, { each: true })
  choiceItemIds?: number[];

  @ValidateIf((answer: SurveyNewAnswerDto) => answer.choiceItemIds === undefined || answer.textAnswer !== undefined)
  @IsString()
  textAnswer?: string;
}

export class SurveyNewAnswerCreateDto {
  @ListOf(() => SurveyNewAnswerDto) answers!: SurveyNewAnswerDto[];
}

export class SurveyNewSearchDto extends PaginationQueryDto {
  @IsOptional() @ReadAsNumber() courseId?: number;
  @IsOptional() @ReadAsNumber() index?: number;
  @IsOptional() @ReadAsNumber() surveyId?: number;
  @IsOptional() @ReadAsList() @IsEnum(SurveyStatus, { each: true }) status?: SurveyStatus[];
}

export class SurveySubmitterQueryDto {
  @IsOptional() @IsNumberString() userId?: NumericText;
  @IsOptional() @IsNumberString() nicknameId?: NumericText;
}

export class SurveyNewAnswerSearchQueryDto extends PaginationQueryDto {
  @IsOptional() @IsNumberString() userId?: NumericText;
  @IsOptional() @IsNumberString() nicknameId?: NumericText;
  @IsOptional() @IsNumberString() questionId?: NumericText;
}

export class SurveyNewSumbitQueryDto extends PaginationQueryDto {
  @IsRequired() @IsEnum(Language) override language!: Language;
}

/** One member's view of a survey. */
export class SurveyNewHitsDto {
  @IsNumber() userId!: number;
  @IsNumber() surveyId!: number;
  @IsBoolean() isUpdated!: boolean;
  @ReadAsDate() createdAt!: Date;
}

export class SurveyNewExcelQueryDto {
  @IsOptional() @IsEnum(Language) language?: Language;
}
