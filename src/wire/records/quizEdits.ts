import { QuizQuestionType } from '../contents';
import { AttachmentDto, AttachmentV2Dto } from './attachments';
import { IsBoolean, IsEnum, IsInt, IsNullable, IsOptional, IsString, ListOf } from './rules';

// An edited quiz. Questions and options that are new carry null as their `id`.

export class OptionDto {
  @IsNullable() @IsInt() id!: number | null;
  @IsInt() order!: number;
  @IsString() text!: string;
  @IsOptional() @IsBoolean() isCorrect?: boolean;
  @ListOf(() => AttachmentDto) attachments!: AttachmentDto[];
}

export class QuestionDto {
  @IsNullable() @IsInt() id!: number | null;
  @IsString() text!: string;
  @IsInt() order!: number;
  @IsEnum(QuizQuestionType) type!: QuizQuestionType;
  @ListOf(() => AttachmentDto) attachments!: AttachmentDto[];
  @ListOf(() => OptionDto) options!: OptionDto[];
}

export class PreUpdateDto {
  @IsString() title!: string;
  @IsString() description!: string;
  @IsInt() scorePerQuestion!: number;
  @ListOf(() => QuestionDto) questions!: QuestionDto[];
  @ListOf(() => AttachmentV2Dto) attachments!: AttachmentV2Dto[];
  @IsOptional() @IsBoolean() isInstituteAdmin?: boolean;
  @IsInt() version!: number;
}

export class UpdateDto extends PreUpdateDto {
  @IsBoolean() resetSubmitterScore!: boolean;
}
