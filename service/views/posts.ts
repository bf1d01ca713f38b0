import type { ChatResponseDto, ReplyToResponseDto } from '../../src/wire/records/chats';
import type { FeedbackRoomPreview } from '../../src/wire/records/feedbacks';
import type { PostResponseCommon } from '../../src/wire/records/posts';
import { pick } from '../answers';
import { isAdmin, spaceOf } from '../school/members';
import { nicknameFor } from '../school/nicknames';
import { isTop } from '../school/postList';
import type { Account, Chat, Post, Room, State } from '../state';
import { authorOf, fateOf } from './authors';

export function postRecord(state: State, post: Post, me: Account): PostResponseCommon {
  const { reactions, chats, authorId, nickname } = post;
  const space = spaceOf(state, post.spaceId);
  const isKnown = nickname === null || authorId === me.id || isAdmin(state, space, me);
  return {
    ...pick(post, 'id', 'index', 'type', 'title', 'content', 'attachments', 'nickname', 'isResolved', 'isEmergency'),
    ...pick(post, 'isAnonymousFeedback', 'permission'),
    ...fateOf(state, authorId),
    tags: post.tagIds.flatMap((id) => space.tags.find((tag) => tag.id === id) ?? []),
    videos: post.videos.map(({ videoId: id }) => ({
      id,
      vimeoId: id,
      thumbnail: `demo/pictures/${id}.jpg`,
      duration: 60,
    })),
    author: isKnown ? authorOf(state, post.spaceId, authorId) : null,
    isAnonymous: nickname !== null,
    isWrittenByInstituteAdmin: false,
    isRead: post.readers.has(me.id),
    isTop: isTop(post),
    pinnedAt: post.pinnedAt?.toISOString() ?? null,
    chatCount: chats.filter(({ deletedAt }) => !deletedAt).length,
    feedbackRoomCount: post.rooms.length,
    clapCount: reactions.clap.size,
    curiousCount: reactions.curious.size,
    interestCount: reactions.interest.size,
    hasMyClap: reactions.clap.has(me.id),
    hasMyCurious: reactions.curious.has(me.id),
    hasMyInterest: reactions.interest.has(me.id),
    postNotificationSettingEnabled: !post.mutedBy.has(me.id),
    createdAt: post.createdAt.toISOString(),
    updatedAt: post.updatedAt.toISOString(),
  };
}

/** A comment that is gone leaves neither text nor files behind. */
export const remains = ({ content, attachments, deletedAt }: Chat) =>
  deletedAt ? { content: '', attachments: [] } : { content, attachments };

function replyRecord(state: State, post: Post, thread: Chat[], id: number | null): ReplyToResponseDto | null {
  if (id === null) return null;
  const answered = thread.find((chat) => chat.id === id);
  const nothing = { id, content: '', attachments: [], nickname: null, author: null, isWrittenByInstituteAdmin: false };
  if (!answered) return nothing;
  const author = answered.nickname ? null : pick(authorOf(state, post.spaceId, answered.authorId), 'displayName');
  return { ...nothing, ...remains(answered), nickname: answered.nickname, author };
}

interface Place {
  post: Post;
  /** All of the thread in which it stands. */
  thread: Chat[];
  /** In a feedback room nobody learns who hides behind a nickname; under a post, administrators do. */
  roomId?: number;
}

export function chatRecord(state: State, me: Account, chat: Chat, { post, thread, roomId }: Place): ChatResponseDto {
  const { createdAt, updatedAt, deletedAt, authorId, nickname } = chat;
  const fate = fateOf(state, authorId);
  const mayKnow = !roomId && isAdmin(state, spaceOf(state, post.spaceId), me);
  const isKnown = nickname === null || authorId === me.id || mayKnow;
  return {
    ...pick(chat, 'id', 'nickname', 'isDeletedByAdmin'),
    ...remains(chat),
    ...fate,
    postId: post.id,
    roomId: roomId ?? null,
    author: isKnown ? { ...authorOf(state, post.spaceId, authorId), isDeletedUser: fate.isDeletedUser } : null,
    isAnonymous: nickname !== null,
    isWrittenByInstituteAdmin: false,
    isPostAuthor: authorId === post.authorId,
    likes: chat.likes.map((userId) => ({ userId })),
    replyTo: replyRecord(state, post, thread, chat.replyToId),
    isEdited: updatedAt > createdAt,
    createdAt: createdAt.toISOString(),
    updatedAt: updatedAt.toISOString(),
    deletedAt: deletedAt?.toISOString() ?? null,
  };
}

export function roomRecord(state: State, post: Post, { id, initiatorId, chats, seen }: Room, me: Account) {
  const { displayName, pictureUrl, role } = authorOf(state, post.spaceId, initiatorId);
  const fate = fateOf(state, initiatorId);
  const last = chats.at(-1);
  const isNamed = !post.isAnonymousFeedback && !fate.isDeletedUser;
  return {
    ...fate,
    roomId: id,
    index: id,
    initiatorProfile: isNamed ? { displayName, pictureUrl } : null,
    initiatorRole: isNamed ? role : null,
    nickname: post.isAnonymousFeedback ? nicknameFor(post.id + initiatorId) : null,
    latestChat: last ? { ...remains(last), createdAt: last.createdAt.toISOString() } : null,
    hasNewChat: last !== undefined && last.authorId !== me.id && last.id > (seen.get(me.id) ?? 0),
  } satisfies FeedbackRoomPreview;
}
