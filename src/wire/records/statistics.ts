import { Language } from '../accounts';
import { MemberStatisticsOrderByList, PdfOrderBy, type MemberStatisticsOrderBy } from '../statistics';
import { CityAbbr } from '../timeZones';
import { PaginationQueryDto } from './common';
import { IsEmail, IsEnum, IsIn, IsOptional, IsOrderBy } from './rules';

export class StatisticsDto {
  @IsEnum(CityAbbr) code!: CityAbbr;
}

export class LanguageCode {
  @IsEnum(Language) code!: Language;
}

/** The statistics of a space's members, by the days of a time zone. */
export class StatisticsQueryDto extends PaginationQueryDto {
  @IsEnum(CityAbbr) code!: CityAbbr;
  @IsOptional() @IsIn(MemberStatisticsOrderByList) orderBy?: MemberStatisticsOrderBy;
  @IsOptional() @IsOrderBy() sort?: 'ASC' | 'DESC' = 'ASC';
}

/** The space as a PDF, sent by mail. */
export class PdfCreateDto {
  @IsEnum(PdfOrderBy) orderBy!: PdfOrderBy;
  @IsEnum(Language) language!: Language;
  @IsEmail() email!: string;
}
