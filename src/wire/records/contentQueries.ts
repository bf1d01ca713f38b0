import { LectureStatus, LectureType } from '../contents';
import * as IContent from './contentList';
import { IsEnum, IsOptional, IsOrderBy, ReadAsNumber } from './rules';

export class ContentQueryDto extends IContent.GetListDto {
  @IsOptional() @ReadAsNumber() take?: number;
  @IsOptional() @ReadAsNumber() skip?: number;
  @IsOptional() @IsOrderBy() order?: 'ASC' | 'DESC';
  @IsOptional() @ReadAsNumber() courseId?: number;
}

export class LectureQueryDto {
  @IsOptional() @ReadAsNumber() courseId?: number;
  @IsOptional() @ReadAsNumber() sectionId?: number;
  @IsOptional() @ReadAsNumber() maxId?: number;
  @IsOptional() @ReadAsNumber() take?: number;
  @IsOptional() @ReadAsNumber() skip?: number;
  @IsOptional() @IsEnum(LectureStatus) status?: LectureStatus;
  @IsOptional() @IsEnum(LectureType) type?: LectureType;
  @IsOptional() @IsOrderBy() order?: 'ASC' | 'DESC';
}
