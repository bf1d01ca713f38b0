import { IsInt, IsOptional, ReadAsNumber } from './rules';

export class CursorDto {
  /** The last page's `meta.nextCursor`; the first page goes without. */
  @IsOptional() cursor?: string | number | null;
  @IsOptional() @ReadAsNumber() @IsInt() limit?: number;
}

export class OffsetDto {
  /** Counted from 0. */
  @IsOptional() @ReadAsNumber() @IsInt() page?: number;
  @IsOptional() @ReadAsNumber() @IsInt() limit?: number;
}
