import { LectureStatus, LectureType } from '../contents';
import { PolicyValue } from '../limits';
import { IsBoolean, IsEnum, IsOptional, Length, ReadAsNumber, Transform } from './rules';

const ReadAsBooleanInAnyCase = () => Transform(({ value }) => String(value).toLowerCase() === 'true');

export class GetListDto {
  @IsOptional() @ReadAsNumber() sectionId?: number;
  /** Only what the user has not completed. */
  @IsOptional() @ReadAsBooleanInAnyCase() @IsBoolean() inProgress?: boolean;
  @IsOptional() @IsEnum(LectureStatus) status?: LectureStatus;
  @IsOptional() @IsEnum(LectureType) type?: LectureType;
  @IsOptional() @Length(0, PolicyValue.COMMON_SEARCH_MAX_LENGTH) keyword?: string;
}
