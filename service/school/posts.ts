import { PostExceptionCode, SpaceExceptionCode } from '../../src/wire/exceptionCodes';
import type { IPost } from '../../src/wire/records/posts';
import { pick } from '../answers';
import { refuse } from '../refusal';
import { type Account, newId, type Post, type Space, type State } from '../state';
import { postOf } from './chats';
import { isAdmin, memberOf, spaceOf } from './members';
import { nicknameById } from './nicknames';
import { tellOfPost } from './notices';

const denied = (errCode: string = PostExceptionCode.PermissionDenied) =>
  refuse(403, { errCode, message: 'No permission' });

/** A space that is open for writing to this person. */
function writableSpace(state: State, spaceId: number, me: Account): Space {
  const space = spaceOf(state, spaceId);
  memberOf(space, me);
  if (!space.isActive) denied(SpaceExceptionCode.CanNotWriteToSpace);
  return space;
}

/** A post that this person may change: their own, or any as an administrator. */
export function changeablePost(state: State, spaceId: number, postId: number, me: Account): Post {
  const space = writableSpace(state, spaceId, me);
  const post = postOf(state, me, postId);
  if (post.authorId !== me.id && !isAdmin(state, space, me)) denied();
  return post;
}

export function addTag(state: State, space: Space, name: string, language = space.mainLanguage) {
  const tag = {
    id: newId(state),
    courseId: space.id,
    categoryIndex: space.tags.length,
    translations: [{ name, language }],
  };
  space.tags.push(tag);
  return tag;
}

/** The tags of these names. Administrators may name new ones; others learn which are gone. */
export function tagsByName(state: State, space: Space, names: string[], me: Account) {
  const known = new Map(space.tags.map((tag) => [tag.translations[0]?.name, tag]));
  const missing = names.filter((name) => !known.has(name));
  if (missing.length > 0 && !isAdmin(state, space, me)) return { missing, tagIds: [] };
  return { missing: [], tagIds: names.map((name) => (known.get(name) ?? addTag(state, space, name)).id) };
}

type Result = { post: Post } | { missing: string[] };

export function writePost(state: State, spaceId: number, me: Account, now: Date, body: IPost.CreateDto): Result {
  const space = writableSpace(state, spaceId, me);
  const isLeading = isAdmin(state, space, me);
  if (!isLeading && (body.isPinned || body.isFeedback || body.isEmergency)) denied();
  const { missing, tagIds } = tagsByName(state, space, body.tagNames, me);
  if (missing.length > 0) return { missing };
  const post: Post = {
    ...pick(body, 'title', 'content', 'attachments', 'videos', 'isEmergency', 'isAnonymousFeedback', 'permission'),
    id: newId(state),
    spaceId,
    index: ++space.lastPostIndex,
    tagIds,
    type: body.isFeedback ? 'Feedback' : body.isQuestion ? 'Question' : 'Note',
    authorId: me.id,
    nickname: nicknameById(body.nicknameId),
    pinnedAt: body.isPinned ? now : null,
    isResolved: false,
    rooms: [],
    chats: [],
    seen: new Map(),
    reactions: { clap: new Set(), curious: new Set(), interest: new Set() },
    readers: new Set([me.id]),
    mutedBy: new Set(),
    createdAt: now,
    updatedAt: now,
  };
  state.posts.push(post);
  tellOfPost(state, post);
  return { post };
}
