import { SurveyAnswerType, SurveyStatus, SurveyViewPermission } from '../spaces';
import { AttachmentDto } from './attachments';
import { ArrayNotEmpty, IsBoolean, IsEnum, IsNumber, IsOptional, IsString, ListOf, ValidateIf } from './rules';

const OnlyForChoices = () =>
  ValidateIf(
    ({ answerType }: SurveyNewQuestionCreateDto) =>
      answerType === SurveyAnswerType.Select || answerType === SurveyAnswerType.MultiSelect,
  );

export class ChoiceItemNewCreateDto {
  @IsString() text!: string;
  @IsOptional() @IsString() imageUrl?: string;
}

export class ChoiceItemNewUpdateDto extends ChoiceItemNewCreateDto {
  @IsOptional() @IsNumber() id?: number;
}

export class SurveyNewQuestionCreateDto {
  @IsString() title!: string;
  @IsNumber() index!: number;
  @IsString() description!: string;
  @IsBoolean() required!: boolean;
  @IsEnum(SurveyAnswerType) answerType!: SurveyAnswerType;
  @OnlyForChoices() @ListOf(() => ChoiceItemNewCreateDto) choiceItems?: ChoiceItemNewCreateDto[];
  @IsOptional() @IsString() exampleAnswer?: string;
  @IsOptional() @ListOf(() => AttachmentDto) attachments?: AttachmentDto[];
}

export class SurveyNewQuestionUpdateDto extends SurveyNewQuestionCreateDto {
  @IsOptional() @IsNumber() id?: number;
  @OnlyForChoices() @ListOf(() => ChoiceItemNewUpdateDto) override choiceItems?: ChoiceItemNewUpdateDto[];
}

export class SurveyNewAttachmentCreateDto extends AttachmentDto {}
export class SurveyNewAttachmentUpdateDto extends AttachmentDto {}

export class SurveyNewCreateDto {
  @IsNumber() courseId!: number;
  @IsString() title!: string;
  @IsOptional() @IsEnum(SurveyStatus) status?: SurveyStatus;
  @IsString() content!: string;
  @IsEnum(SurveyViewPermission) permission!: SurveyViewPermission;
  @IsBoolean() isAnonymous!: boolean;
  @IsOptional() @ListOf(() => SurveyNewAttachmentCreateDto) attachments?: SurveyNewAttachmentCreateDto[];

  @ArrayNotEmpty() @ListOf(() => SurveyNewQuestionCreateDto) surveyQuestions!: SurveyNewQuestionCreateDto[];

  @IsOptional() @IsBoolean() isInstituteAdmin?: boolean;
}

export class SurveyCopyCreateDto {
  @IsString() title!: string;
  @IsOptional() @IsBoolean() isInstituteAdmin?: boolean;
}

export class SurveyNewUpdateDto {
  @IsOptional() @IsString() content?: string;
  @IsOptional() @ListOf(() => SurveyNewAttachmentUpdateDto) attachments?: SurveyNewAttachmentUpdateDto[];
  @IsOptional() @IsString() title?: string;
  @IsOptional() @IsBoolean() isAnonymous?: boolean;
  @IsOptional() @IsEnum(SurveyViewPermission) permission?: SurveyViewPermission;
  @ListOf(() => SurveyNewQuestionUpdateDto) surveyQuestions!: SurveyNewQuestionUpdateDto[];
  @IsOptional() @IsBoolean() isInstituteAdmin?: boolean;
}
