import { Language } from '../accounts';
import { IsEnum, IsOptional, IsString, ValidateIf } from './rules';

const given = (value: unknown) => value !== undefined;

/** One organisation, by its alias or by its space-creation code. */
export class InstitutePresetQueryDto {
  @ValidateIf((query: InstitutePresetQueryDto) => !given(query.code)) @IsString() alias?: string;
  @ValidateIf((query: InstitutePresetQueryDto) => !given(query.alias)) @IsString() code?: string;
}

export class InstituteAliasQueryDto {
  @IsString() alias!: string;
}

export class InstituteCodeValidateDto {
  @IsString() code!: string;
}

const named = (query: InstituteQueryByQuorvelAdminDto) => given(query.name) || given(query.language);

/** The search of the service's own staff: a name goes together with its language. */
export class InstituteQueryByQuorvelAdminDto {
  @IsOptional() @IsString() alias?: string;
  @IsOptional() @IsString() code?: string;
  @ValidateIf(named) @IsString() name?: string;
  @ValidateIf(named) @IsEnum(Language) language?: Language;
}
