import { LectureStatus, LectureType } from '../contents';
import * as IContent from './contentList';
import { IsEnum, IsNumber, IsOptional, IsOrderBy, ReadAsNumber } from './rules';

export class ContentQueryDto extends IContent.GetListDto {
  @IsOptional() @ReadAsNumber() @IsNumber() take?: number;
  @IsOptional() @ReadAsNumber() @IsNumber() skip?: number;
  @IsOptional() @IsOrderBy() order?: 'ASC' | 'DESC';
  @IsOptional() @ReadAsNumber() @IsNumber() courseId?: number;
}

export class LectureQueryDto {
  @IsOptional() @ReadAsNumber() @IsNumber() courseId?: number;
  @IsOptional() @ReadAsNumber() @IsNumber() sectionId?: number;
  @IsOptional() @ReadAsNumber() @IsNumber() maxId?: number;
  @IsOptional() @ReadAsNumber() @IsNumber() take?: number;
  @IsOptional() @ReadAsNumber() @IsNumber() skip?: number;
  @IsOptional() @IsEnum(LectureStatus) status?: LectureStatus;
  @IsOptional() @IsEnum(LectureType) type?: LectureType;
  @IsOptional() @IsOrderBy() order?: 'ASC' | 'DESC';
}
