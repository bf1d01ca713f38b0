import { PostBadge, PostType } from '../posts';
import { FeedbackPermission } from '../spaces';
import { AttachmentDto } from './attachments';
import { type NumericText, PaginationQueryDto } from './common';
import {
  IsBoolean,
  IsEnum,
  IsNotEmptyObject,
  IsNumber,
  IsNumberString,
  IsObject,
  IsOptional,
  IsString,
  ListOf,
  Min,
  Nested,
  ReadAsDate,
  ReadAsList,
  ReadAsNumber,
} from './rules';
import { VideoCreateDto, VideoV2CreateDto } from './videos';

// What the older post requests send. Posts of a space are written and listed with the records of `IPost`.

export class PostCreateDto {
  @IsNumber() courseId!: number;
  @IsNumber() categoryId!: number;
  @IsString() content!: string;
  @IsOptional() @ListOf(() => PostAttachmentCreateDto) attachments?: PostAttachmentCreateDto[];
  @IsOptional() @IsBoolean() isInstituteAdmin?: boolean;
}

export class PostAttachmentCreateDto extends AttachmentDto {}

export class QuestionCreateDto extends PostCreateDto {
  @IsBoolean() isAnonymous!: boolean;
}

export class NoticeCreateDto extends PostCreateDto {
  @IsString() title!: string;
  @IsBoolean() isEmergency!: boolean;
  @IsOptional() @IsBoolean() forLecture?: boolean;
  @IsOptional() @IsObject({ each: true }) @Nested(() => VideoCreateDto) videos?: VideoCreateDto[];
  @IsOptional() @IsObject({ each: true }) @Nested(() => VideoV2CreateDto) videosV2?: VideoV2CreateDto[];
}

export class NoteCreateDto extends QuestionCreateDto {}

export class FeedbackCreateDto extends QuestionCreateDto {
  @IsEnum(FeedbackPermission) permission!: FeedbackPermission;
}

export class CommonUpdateDto {
  @IsEnum(PostType) type!: PostType;
  @IsOptional() @IsNotEmptyObject() category?: object;
  @IsOptional() @IsString() content?: string;
  @IsOptional() @ListOf(() => PostAttachmentUpdateDto) attachments?: PostAttachmentUpdateDto[];
  @IsOptional() @ListOf(() => VideoCreateDto) videos?: VideoCreateDto[];
  @IsOptional() @ListOf(() => VideoV2CreateDto) videosV2?: VideoV2CreateDto[];
}

export class PostAttachmentUpdateDto extends AttachmentDto {}

export class QuestionUpdateDto extends CommonUpdateDto {
  override type: PostType = PostType.Question;
  @IsOptional() @IsBoolean() isResolved?: boolean;
}

export class NoteUpdateDto extends CommonUpdateDto {
  override type: PostType = PostType.Note;
}

export class NoticeUpdateDto extends CommonUpdateDto {
  @IsOptional() @IsString() title?: string;
}

export class FeedbackUpdateDto extends CommonUpdateDto {
  override type: PostType = PostType.Feedback;
  @IsOptional() @IsEnum(FeedbackPermission) permission?: FeedbackPermission;
}

export class PostQueryDto extends PaginationQueryDto {
  @IsOptional() @ReadAsNumber() @Min(1) courseId?: number;
  @IsOptional() @IsNumberString() index?: NumericText;
  @IsOptional() @ReadAsList() @IsEnum(PostType, { each: true }) type?: PostType[];
  @IsOptional() @ReadAsList() categoryId?: number[];
  @IsOptional() @ReadAsList() @IsEnum(PostBadge, { each: true }) badge?: PostBadge[];
  @IsOptional() @IsString() target?: string;
}

export class PostQuerywithRequestHeaderDto extends PostQueryDto {
  /** The odd one out: what comes in a header is still a text. */
  @IsString() override isTrustedAPI?: boolean;
}

export class PostChatCountQueryDto {
  @IsOptional() @ReadAsNumber() roomId?: number;
}

/** One member's view of a post. */
export class PostHitsDto {
  @IsNumber() userId!: number;
  @IsNumber() postId!: number;
  @IsBoolean() isUpdated!: boolean;
  @IsBoolean() hasNewChat!: boolean;
  @ReadAsDate() createdAt!: Date;
}

export class PostHitsUpdateDto {
  @IsOptional() @IsBoolean() isUpdated?: boolean;
  @IsOptional() @IsBoolean() hasNewChat?: boolean;
}
