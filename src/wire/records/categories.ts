import { Language } from '../accounts';
import { IsEnum, IsNotEmpty, IsNumber, IsString, Nested, Trimmed } from './rules';

export class CategoryTranslationDto {
  @Trimmed() @IsString() @IsNotEmpty() name!: string;
  @IsEnum(Language) language!: Language;
}

export class CategoryDto {
  @Nested(() => CategoryTranslationDto) translations!: CategoryTranslationDto[];
}

export class CategoryCreateDto extends CategoryDto {
  @IsNumber() courseId!: number;
}

export interface CategoryResponseDto {
  id: number;
  courseId: number;
  categoryIndex: number;
  translations: CategoryTranslationDto[];
}

export class CategoryUpdateDto {
  @Trimmed() @IsString() @IsNotEmpty() name!: string;
}

/** The posts of `from` move to `to`, then `from` is deleted. */
export class CategoryReplaceDto {
  @IsNumber() from!: number;
  @IsNumber() to!: number;
}

export class CategoryTransitionDto {
  /** Counted from 0. */
  @IsNumber() index!: number;
}
