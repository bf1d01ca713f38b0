import { IsNumber, IsString } from './rules';

export class RecommendPostCreateDto {
  @IsNumber() courseId!: number;
  @IsNumber() postId!: number;
  @IsString() content!: string;
}

export class RecommendPostReactionDto {
  @IsString() type!: string;
  @IsNumber() recommendPostId!: number;
  @IsNumber() recommendScore!: number;
}
