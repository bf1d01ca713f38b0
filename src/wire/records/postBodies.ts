import { PolicyValue } from '../limits';
import { PostFilter } from '../posts';
import { FeedbackPermission } from '../spaces';
import { AttachmentDto } from './attachments';
import * as IPagination from './pagination';
import type { QuillDeltaText } from './richText';
import {
  ArrayMaxSize,
  ArrayNotEmpty,
  IsArray,
  IsBoolean,
  IsEnum,
  IsIn,
  IsInt,
  IsNullable,
  IsNumber,
  IsOptional,
  IsString,
  Length,
  ListOf,
  MaxLength,
  MinLength,
  QuillLength,
  ReadAsBoolean,
  ReadAsIntegerList,
  ReadAsNumber,
  Trimmed,
} from './rules';
import { VideoV2CreateDto } from './videos';

/** Replaces a post. */
export class UpdateDto {
  @IsOptional() @IsBoolean() isInstituteAdmin?: boolean;
  @IsNullable() @Trimmed() @MaxLength(PolicyValue.POST_TITLE_MAX_LENGTH) title!: string | null;
  @Trimmed() @QuillLength(1, PolicyValue.POST_CONTENT_MAX_LENGTH + 1) content!: QuillDeltaText;

  @Trimmed()
  @IsArray()
  @ArrayNotEmpty()
  @ArrayMaxSize(PolicyValue.TAG_MAX_SIZE)
  @IsString({ each: true })
  tagNames!: string[];

  @ListOf(() => AttachmentDto) attachments: AttachmentDto[] = [];
  @ListOf(() => VideoV2CreateDto) videos: VideoV2CreateDto[] = [];
  @IsBoolean() isPinned!: boolean;
}

export class CreateDto extends UpdateDto {
  @IsBoolean() isEmergency!: boolean;
  /** Set when the post is written anonymously. */
  @IsOptional() @IsNumber() nicknameId?: number | null;
  @IsBoolean() isQuestion!: boolean;
  @IsBoolean() isFeedback!: boolean;
  @IsBoolean() isAnonymousFeedback!: boolean;
  @IsNullable() @IsEnum(FeedbackPermission) permission!: FeedbackPermission | null;
}

/** Changes one thing of a post. */
export class PartialUpdateDto {
  @IsOptional() @IsBoolean() isInstituteAdmin?: boolean;
  @IsOptional() @IsBoolean() isResolved?: boolean;
  @IsOptional() @IsBoolean() isPinned?: boolean;
  @IsOptional() @Trimmed() @IsArray() @ArrayNotEmpty() @MinLength(1, { each: true }) tagNames?: string[];
}

export class GetAppListQueryDto extends IPagination.OffsetDto {
  @IsOptional() @ReadAsBoolean() isInstituteAdmin?: boolean = false;
  @IsOptional() @Length(0, PolicyValue.COMMON_SEARCH_MAX_LENGTH) keyword?: string | null;
  @IsOptional() @IsEnum(PostFilter) filter?: PostFilter = PostFilter.All;
  @IsOptional() @ReadAsIntegerList() tagIds?: number[];
}

export class GetListQueryDto extends IPagination.CursorDto {
  @IsOptional() @ReadAsBoolean() isInstituteAdmin?: boolean = false;
  @IsOptional() @Length(0, PolicyValue.COMMON_SEARCH_MAX_LENGTH) keyword?: string | null;
  @IsOptional() @IsEnum(PostFilter) filter?: PostFilter = PostFilter.All;
  @IsOptional() @ReadAsNumber() @IsInt() postIndex?: number;
  @IsOptional() @ReadAsIntegerList() tagIds?: number[];
}

export class GetQueryDto {
  @IsOptional() @ReadAsBoolean() isInstituteAdmin?: boolean;
  @IsOptional() @IsIn(['course', 'ai-pim-group']) scope?: 'course' | 'ai-pim-group' = 'course';
}

export class DeleteQueryDto {
  @IsOptional() @ReadAsBoolean() isInstituteAdmin?: boolean;
}
