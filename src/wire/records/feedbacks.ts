import { AttachmentDto } from './attachments';
import type { AnonymousNickname } from './authors';
import { type ChatResponseDto, NewChat } from './chats';
import { type NumericText, PaginationQueryDto } from './common';
import type { QuillDeltaText } from './richText';
import type { RoleDto } from './roles';
import { IsBooleanString, IsNumber, IsNumberString, IsOptional, ReadAsNumber } from './rules';

export class FeedbackChatAttachmentCreateDto extends AttachmentDto {}

export class FeedbackChatCreateDto extends NewChat {
  /** Missing in the first message, which opens the room. */
  @IsOptional() @IsNumber() roomId?: number | null;
  /** The participant for whom a first message opens the room. */
  @IsOptional() @IsNumber() initiorId?: number;
  /** Set when the message is written anonymously. */
  @IsOptional() @IsNumber() nicknameId?: number | null;
}

export class FeedbackRoomQueryDto extends PaginationQueryDto {
  @IsOptional() @IsNumberString() roomId?: NumericText | null;
  @IsOptional() @IsBooleanString() isInstituteAdmin?: boolean | 'true' | 'false';
}
export class FeedbackChatQueryDto extends FeedbackRoomQueryDto {}

/** The newest message that the user has seen. */
export class FeedbackChatReadBodyDto {
  @ReadAsNumber() chatId!: number;
}

export class FeedbackChatReadBodyDtoDeprecated {
  @IsOptional() @IsNumber() roomId?: number;
  @IsOptional() @IsNumber() chatId?: number;
}

export class FeedbackChatReadQueryDto {
  @IsOptional() @ReadAsNumber() roomId?: number;
  @IsOptional() @ReadAsNumber() feedbackId?: number;
}

interface InitiatorProfile {
  displayName: string;
  pictureUrl: string;
}

/** A participant who has no room yet. */
export interface FeedbackMemberResponseDto {
  userId: number;
  initiatorProfile: InitiatorProfile;
  initiatorRole: RoleDto;
}

export interface FeedbackMembersResponseDto {
  list: FeedbackMemberResponseDto[];
  meta: { totalPages: number };
}

export interface FeedbackChatPreview {
  content: QuillDeltaText;
  attachments: AttachmentDto[];
  createdAt: string;
}

/** A room between one participant and those who answer a feedback post. */
export interface FeedbackRoomPreview {
  roomId: number;
  index: number;
  /** Missing for a deleted account, and in anonymous feedback. */
  initiatorProfile?: InitiatorProfile | null;
  initiatorRole?: RoleDto | null;
  nickname: AnonymousNickname | null;
  /** Nothing when its only message was taken back. */
  latestChat: FeedbackChatPreview | null;
  /** Holds a message that the user has not read. */
  hasNewChat: boolean;
  isDeletedUser: boolean;
  isInactiveUser: boolean;
}

export interface FeedbackRoomListResponseDto {
  rooms: FeedbackRoomPreview[];
  total: number;
  /** Somebody is left for whom a room can be opened. */
  hasParticipant: boolean;
}

/** Oldest first. */
export interface FeedbackChatsDto {
  chats: ChatResponseDto[];
}
