import { Language } from '../accounts';
import { IsEnum, IsNumber, IsString } from './rules';

/** A name in one language. */
export class TranslationDto {
  @IsString() name!: string;
  @IsEnum(Language) language!: Language;
}

export class TranslationUpdateDto extends TranslationDto {
  @IsNumber() id!: number;
}
