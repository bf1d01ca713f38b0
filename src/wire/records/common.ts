import { Language } from '../accounts';
import { GraphDateType } from '../statistics';
import { IsBoolean, IsEnum, IsOptional, IsString, ReadAsNumber } from './rules';

export class PaginationQueryDto {
  @IsOptional() @ReadAsNumber() take?: number;
  @IsOptional() @ReadAsNumber() skip?: number;
  @IsOptional() @IsBoolean() isTrustedAPI?: boolean;
  @IsOptional() @IsEnum(Language) language?: Language;
}

export class GraphQueryDto {
  @IsEnum(GraphDateType) dateType!: GraphDateType;
}

export class OpenGraphQueryDto {
  @IsString() url!: string;
}

export interface OpenGraphResponseDto {
  url: string;
  title: string;
  description: string;
  imageUrl: string;
}

/** Filled as a number; arrives as text and is checked as such. */
export type NumericText = number | `${number}`;
