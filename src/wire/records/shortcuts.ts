import { PolicyValue } from '../limits';
import { IsNumber, IsOptional, IsString, MaxLength } from './rules';

export interface ShortcutDto {
  id: number;
  type: string;
  spaceId: number;
  title: string;
  link: string;
  logoUrl: string;
  shortcutIndex: number;
}

export class ShortcutCreateDto {
  @IsString() type!: string;
  @MaxLength(PolicyValue.SPACE_SHORTCUT_TITLE_MAX_LENGTH) title!: string;
  @IsString() link!: string;
  @IsOptional() @IsString() logoUrl?: string;
}

export class ShortcutUpdateDto {
  @IsOptional() @IsString() title?: string;
  @IsOptional() @IsString() link?: string;
  @IsOptional() @IsString() logoUrl?: string;
}

export class ShortcutTransitionDto {
  @IsNumber() index!: number;
}
