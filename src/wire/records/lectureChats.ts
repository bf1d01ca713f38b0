import { PolicyValue } from '../limits';
import { AttachmentV2Dto } from './attachments';
import type { AnonymousNickname, AuthorProfile } from './authors';
import type { QuillDeltaText } from './richText';
import type { RoleResponseDto } from './roles';
import { IsBoolean, IsNumber, IsOptional, Length, ListOf, ReadAsNumber } from './rules';

const LENGTH_LIMIT = PolicyValue.LECTURE_CHAT_CONTENT_MAX_LENGTH + 1;

export class LectureChatAttachmentDto extends AttachmentV2Dto {}

export class LectureChatCreateDto {
  @IsBoolean() isAnonymous!: boolean;
  /** Empty for a comment that holds only files. */
  @Length(0, LENGTH_LIMIT) content!: QuillDeltaText;
  @IsOptional() @IsNumber() replyTo?: number;
  @IsOptional() @IsNumber() nicknameId?: number;
  @IsOptional() @ListOf(() => LectureChatAttachmentDto) attachments?: LectureChatAttachmentDto[];
  @IsOptional() @IsBoolean() isInstituteAdmin?: boolean;
}

export class LectureChatUpdateDto {
  @Length(0, LENGTH_LIMIT) content!: QuillDeltaText;
}

export class LectureChatQueryDto {
  @IsOptional() @ReadAsNumber() maxId?: number;
  @IsOptional() @ReadAsNumber() take?: number;
}

export interface LectureChatAuthorProfileDto extends AuthorProfile {
  role: RoleResponseDto | null;
}

interface LectureChatMetadataDto {
  curiousUsers: object[];
  clapUsers: object[];
  curiousCount: number;
  hasMyCurious: boolean;
  clapCount: number;
  hasMyClap: boolean;
}

export interface LectureChatReplyDto {
  id: number;
  author: LectureChatAuthorProfileDto;
  nickname?: AnonymousNickname | null;
  content: QuillDeltaText;
  /** Missing for a comment of text alone. */
  attachments?: LectureChatAttachmentDto[] | null;
  deletedAt?: string | null;
  totallyDeletedAt?: string | null;
}

export interface LectureChatDto extends LectureChatReplyDto, LectureChatMetadataDto {
  isAnonymous: boolean;
  isEdited: boolean;
  replyTo?: LectureChatReplyDto | null;
  createdAt: string;
  isDeletedByAdmin: boolean;
  /** Written in the name of the organisation. */
  isCreatedByInstituteAdmin: boolean;
  courseId: number;
  lectureId: number;
}

export interface LectureThreadDto {
  /** Oldest first. */
  chats: LectureChatDto[];
  pinnedChat: LectureChatDto | null;
}
