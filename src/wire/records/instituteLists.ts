import { Language } from '../accounts';
import { PolicyValue } from '../limits';
import { OrderBy } from '../organisations';
import { GraphChartType } from '../statistics';
import { GraphQueryDto, PaginationQueryDto } from './common';
import { IsEnum, IsNumberString, IsOptional, Length, ReadAsBoolean, ReadAsList, ValidateIf } from './rules';

/** An organisation's spaces, filtered, ordered and searched. */
export class InstituteCourseQueryDto extends PaginationQueryDto {
  @IsOptional() @ReadAsBoolean() isActive?: boolean;
  @IsOptional() @ReadAsList() @IsNumberString({}, { each: true }) year?: string[];
  @IsOptional() @ReadAsList() @IsNumberString({}, { each: true }) semesterId?: string[];
  @IsOptional() @IsEnum(OrderBy) orderBy?: OrderBy;
  @ValidateIf((query: InstituteCourseQueryDto) => query.orderBy === OrderBy.CustomField)
  @IsNumberString()
  fieldId?: string;
  @IsOptional() @IsEnum(Language) lang?: Language;
  @IsOptional() @Length(0, PolicyValue.COMMON_SEARCH_MAX_LENGTH) search?: string;
}

export class InstituteUserGraphQueryDto extends GraphQueryDto {}

export class InstituteVideoTimeGraphQueryDto extends GraphQueryDto {
  @IsEnum(GraphChartType) chartType!: GraphChartType;
}
