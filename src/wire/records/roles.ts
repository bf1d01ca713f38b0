import { Permission } from '../spaces';
import { IsEnum, IsInt, IsString, ListOf } from './rules';

export class RoleTranslationDto {
  /** Not held to the service's languages. */
  @IsString() language!: string;
  @IsString() name!: string;
}

export class RoleDto {
  @ListOf(() => RoleTranslationDto) translations!: RoleTranslationDto[];
  @IsEnum(Permission) permission!: Permission;
}

export class RoleCreateDto extends RoleDto {
  @IsInt() courseId!: number;
}

export interface RoleResponseDto extends RoleDto {
  id: number;
  courseId?: number;
}
