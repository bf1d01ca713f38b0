import { PolicyValue } from '../limits';
import { AttachmentDto } from './attachments';
import type { AnonymousNickname, MemberAuthor, Written } from './authors';
import { type NumericText, PaginationQueryDto } from './common';
import type { QuillDeltaText } from './richText';
import {
  IsBoolean,
  IsIn,
  IsInt,
  IsNullable,
  IsNumber,
  IsNumberString,
  IsOptional,
  IsString,
  ListOf,
  QuillLength,
  ReadAsBoolean,
  ReadAsNumber,
} from './rules';

export class ChatAttachmentCreateDto extends AttachmentDto {}
export class ChatAttachmentUpdateDto extends AttachmentDto {}
export type ChatAttachmentResponseDto = AttachmentDto;

/** A comment of a post, or a message of a feedback room. */
export class NewChat {
  /** Empty for one that holds only files. */
  @QuillLength(0, PolicyValue.CHAT_CONTENT_MAX_LENGTH + 1) content!: QuillDeltaText;
  @IsOptional() @IsInt() replyToId?: number | null;
  @ListOf(() => ChatAttachmentCreateDto) files!: ChatAttachmentCreateDto[];
  @ListOf(() => ChatAttachmentCreateDto) images!: ChatAttachmentCreateDto[];
  @IsOptional() @IsBoolean() isInstituteAdmin?: boolean;
}

export class ChatCreateDto extends NewChat {
  @IsNumber() postId!: number;
  /** Set when the comment is written anonymously. */
  @IsNullable() @IsNumber() nicknameId!: number | null;
}

export class ChatUpdateDto {
  @IsOptional() @IsString() content?: QuillDeltaText;
  @IsOptional() @IsBoolean() isInstituteAdmin?: boolean;
}

export class ChatQueryDto extends PaginationQueryDto {
  @ReadAsNumber() postId!: number;
  @IsOptional() @ReadAsNumber() maxId?: number;
  @IsOptional() @ReadAsNumber() lastChatId?: number;
  @IsOptional() @ReadAsBoolean() isInstituteAdmin?: boolean;
  @IsOptional() @IsIn(['course', 'ai-pim-group']) scope?: 'course' | 'ai-pim-group' = 'course';
}

export class DeleteChatQueryDto {
  @IsOptional() @ReadAsBoolean() isInstituteAdmin?: boolean;
}

export class NicknameQueryDto {
  @IsNumberString() postId!: NumericText;
}

export class ChatReadQueryDto {
  @ReadAsNumber() postId!: number;
}

/** The newest comment that the user has seen; a post without comments has none. */
export class ChatReadPostBodyDto {
  @IsOptional() @IsNumber() chatId?: number;
  @IsOptional() @IsNumber() postId?: number;
}

export interface ChatReadPostResponseDto {
  chatId: number;
}

/** Where the user stopped reading. */
export interface ChatReadResponseDto {
  chatId: number;
  /** It is the newest comment of the post. */
  isLastChatId: boolean;
}

interface ChatResponsePropsDto {
  id: number;
  content: QuillDeltaText;
  attachments: ChatAttachmentResponseDto[];
  nickname: AnonymousNickname | null;
  /** Written in the name of the organisation. */
  isWrittenByInstituteAdmin: boolean;
}

/** The comment that another one answers. Without content and files it is gone. */
export interface ReplyToResponseDto extends ChatResponsePropsDto {
  author: { displayName: string } | null;
}

/** A comment of a post, or a message of a feedback room. */
export interface ChatResponseDto extends ChatResponsePropsDto, Written {
  postId: number;
  roomId?: number | null;
  author: (MemberAuthor & { isDeletedUser: boolean }) | null;
  isPostAuthor: boolean;
  likes: { userId: number }[];
  replyTo: ReplyToResponseDto | null;
  isEdited: boolean;
  createdAt: string;
  updatedAt: string;
  /** Set when the comment was deleted but keeps its place in the thread. */
  deletedAt: string | null;
  isDeletedByAdmin: boolean;
}
