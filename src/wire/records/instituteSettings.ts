import { Permission } from '../spaces';
import { IsBoolean, IsEnum, IsNumber, ListOf } from './rules';
import { TranslationDto, TranslationUpdateDto } from './translations';

// What an organisation sets for its spaces: each setting has names, and an update names everything by its id.

export class BaseCategoryDto {
  @ListOf(() => TranslationDto) translations!: TranslationDto[];
}
export class SemesterDto extends BaseCategoryDto {}
export class BaseRoleDto extends BaseCategoryDto {
  @IsEnum(Permission) permission!: Permission;
}
export class CustomFieldDto extends BaseCategoryDto {
  @IsBoolean() required!: boolean;
}

/** A new space takes over no more than the names and their languages. */
export interface BaseCategoryResponseDto {
  id: number;
  translations: (TranslationUpdateDto & { createdAt: string; updatedAt: string })[];
}
export type SemesterResponseDto = SemesterDto & { id: number };
export type BaseRoleResponseDto = BaseRoleDto & { id: number };
export type CustomFieldResponseDto = CustomFieldDto & { id: number };

export class InstituteFieldHeaderDto {
  @IsNumber() id!: number;
}
export class InstituteFieldDto extends InstituteFieldHeaderDto {
  @IsNumber() contentId!: number;
}

export class BaseCategoryUpdateDto {
  @IsNumber() id!: number;
  @ListOf(() => TranslationUpdateDto) translations!: TranslationUpdateDto[];
}
export class SemesterUpdateDto extends BaseCategoryUpdateDto {}
export class BaseRoleUpdateDto extends BaseCategoryUpdateDto {
  @IsEnum(Permission) permission!: Permission;
}
export class CustomFieldUpdateDto extends BaseCategoryUpdateDto {
  @IsNumber() weight!: number;
  @IsBoolean() required!: boolean;
}
