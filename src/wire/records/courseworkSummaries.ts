import { LectureType } from '../contents';
import { PolicyValue } from '../limits';
import { IsEnum, IsOptional, IsString, Length, Min, ReadAsNumber } from './rules';

class CourseworkPageQuery {
  @IsOptional() @ReadAsNumber() @Min(1) perPage?: number;
  @IsOptional() @ReadAsNumber() @Min(1) page?: number;
  @IsOptional() @IsString() sort?: string;
}

export class CourseworkSummaryQueryDto extends CourseworkPageQuery {
  @IsOptional() @Length(0, PolicyValue.COMMON_SEARCH_MAX_LENGTH) search?: string;
}

export class CourseworkPersonalStatisticsQueryDto extends CourseworkPageQuery {
  @IsOptional() @IsEnum(LectureType) lectureType?: LectureType;
}
