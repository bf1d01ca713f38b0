import { PostExceptionCode } from '../../src/wire/exceptionCodes';
import { IPost } from '../../src/wire/records/posts';
import { IsBoolean } from '../../src/wire/records/rules';
import { done, failed } from '../answers';
import { refuse } from '../refusal';
import { routes } from '../route';
import { postOf } from '../school/chats';
import { memberOf, spaceOf } from '../school/members';
import { nicknameFor } from '../school/nicknames';
import { findPosts, pageOf, rankFor } from '../school/postList';
import { changeablePost, tagsByName, writePost } from '../school/posts';
import { newId } from '../state';
import { postRecord } from '../views/posts';

class BellDto {
  @IsBoolean() enable!: boolean;
}

/** The posts of a space: written, listed and changed by its members. */
export const spacePosts = routes({
  'GET /nicknames': ({ state }) => done(nicknameFor(newId(state))),

  'GET /v4/institutes/spaces/:spaceId/posts': ({ state, me, ids, query }) => {
    memberOf(spaceOf(state, ids.spaceId), me);
    const { filter, keyword, tagIds, page, limit } = query(IPost.GetAppListQueryDto);
    const { cursor } = query(IPost.GetListQueryDto);
    const posts = findPosts(state, me, ids.spaceId, { filter, keyword, tagIds });
    const { list, meta } = pageOf(posts, rankFor(filter), { cursor, page, limit });
    return done({ list: list.map((post) => postRecord(state, post, me)), meta });
  },
  'GET /v4/institutes/spaces/:spaceId/posts/:index': ({ state, me, ids }) => {
    memberOf(spaceOf(state, ids.spaceId), me);
    const post = state.posts.find(({ spaceId, index }) => spaceId === ids.spaceId && index === ids.index);
    return post ? done(postRecord(state, post, me)) : failed(null, PostExceptionCode.DeletedPost);
  },
  'POST /v4/institutes/spaces/:spaceId/posts': ({ state, me, now, ids, body }) => {
    const result = writePost(state, ids.spaceId, me, now, body(IPost.CreateDto));
    return 'post' in result ? done(postRecord(state, result.post, me)) : failed(result.missing);
  },
  'PUT /v4/institutes/spaces/:spaceId/posts/:id': ({ state, me, now, ids, body }) => {
    const post = changeablePost(state, ids.spaceId, ids.id, me);
    const { title, content, attachments, videos, isPinned, tagNames } = body(IPost.UpdateDto);
    const { missing, tagIds } = tagsByName(state, spaceOf(state, ids.spaceId), tagNames, me);
    if (missing.length > 0) return failed(missing);
    const pinnedAt = isPinned ? (post.pinnedAt ?? now) : null;
    Object.assign(post, { title, content, attachments, videos, tagIds, pinnedAt, updatedAt: now });
    return done(postRecord(state, post, me));
  },
  'PATCH /v4/institutes/spaces/:spaceId/posts/:id': ({ state, me, now, ids, body }) => {
    const post = changeablePost(state, ids.spaceId, ids.id, me);
    const { isResolved, isPinned, tagNames } = body(IPost.PartialUpdateDto);
    const tags = tagNames && tagsByName(state, spaceOf(state, ids.spaceId), tagNames, me);
    if (tags?.missing.length) return failed(tags.missing);
    if (tags) post.tagIds = tags.tagIds;
    if (isResolved !== undefined) post.isResolved = isResolved;
    if (isPinned !== undefined) post.pinnedAt = isPinned ? now : null;
    return undefined;
  },
  'DELETE /v4/institutes/spaces/:spaceId/posts/:id': ({ state, me, ids }) => {
    const post = changeablePost(state, ids.spaceId, ids.id, me);
    if (post.chats.some(({ authorId, deletedAt }) => authorId !== me.id && !deletedAt))
      refuse(400, { errCode: PostExceptionCode.HasOtherUserChats, message: 'Others have commented on it' });
    state.posts = state.posts.filter((other) => other !== post);
  },
  'PATCH /v4/institutes/spaces/:spaceId/posts/:id/notification-setting': ({ state, me, ids, body }) => {
    const { mutedBy } = postOf(state, me, ids.id);
    if (body(BellDto).enable) mutedBy.delete(me.id);
    else mutedBy.add(me.id);
  },
});
