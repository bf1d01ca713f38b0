/*
 * Answers the requests for a space's contents: listing, reading, stepping to neighbours, creating,
 * changing, moving and announcing them, and listing their comments. Single contents come from
 * contentOf for reading and from changeableContent for edits, settings, deletion and renewed
 * notices. The list and the navigation both rest on findContents, and the view functions turn its
 * contents into the records sent back.
 */
import { ContentCreateDto, ContentSettingUpdateDto, ContentUpdateDto } from '../../src/wire/records/contentBodies';
import { ContentQueryDto } from '../../src/wire/records/contentQueries';
import { RenoticeQueryDto } from '../../src/wire/records/interactions';
import { IsNumber } from '../../src/wire/records/rules';
import { done, failed } from '../answers';
import { routes } from '../route';
import { latest } from '../school/chats';
import {
  changeableContent,
  contentOf,
  createContent,
  findContents,
  kindOf,
  moveContent,
  spaceWithSection,
  statusOf,
  updateContent,
} from '../school/contents';
import { isAdmin, memberOf, spaceOf } from '../school/members';
import { tellOfContent } from '../school/notices';
import { contentDetail, contentRecord, lectureChatRecord } from '../views/contents';

/**
 * The target of a move: the position of the section and the position of the content within it.
 */
class PlaceDto {
  @IsNumber() sectionIndex!: number;
  @IsNumber() contentIndex!: number;
}

/** The contents of a space's coursework. */
export const content = routes({
  'GET /v1/contents': ({ state, me, now, query }) => {
    // Paging, order and course are taken out here, so that what remains in wanted can go to
    // findContents as filters.
    const { take = 100, skip = 0, courseId, order, ...wanted } = query(ContentQueryDto);
    // Membership is checked in the section's space if the section leads to one, and otherwise in
    // the space named by courseId.
    memberOf(spaceWithSection(state, wanted.sectionId) ?? spaceOf(state, courseId ?? 0), me);
    const found = findContents(state, me, now, { ...wanted, spaceId: courseId });
    // Reversing comes before slicing, so pages count from the end: of five contents, DESC with
    // take 2 gives the fifth and the fourth. toReversed leaves the found array as it was.
    const page = (order === 'DESC' ? found.toReversed() : found).slice(skip, skip + take);
    return { contents: page.map((one) => contentRecord(state, one, me, now)) };
  },

  'GET /v4/institutes/spaces/:spaceId/contents/:id': ({ state, me, now, ids }) => {
    const one = contentOf(state, me, ids.id);
    // The lecturer and the admins of the space may open a reserved lecture ahead of its time;
    // others get a failed answer instead of the detail.
    const mayLook = one.lecturerId === me.id || isAdmin(state, spaceOf(state, one.spaceId), me);
    const isEarly = statusOf(one, now) === 'LECTURE_RESERVED' && !mayLook;
    return isEarly ? failed(null, 'content/NOT_RESERVED') : done(contentDetail(state, one, me, now));
  },
  'GET /v4/institutes/spaces/:spaceId/contents/:id/navigations': ({ state, me, now, ids, query }) => {
    const { type, status, inProgress } = query(ContentQueryDto);
    const all = findContents(state, me, now, { spaceId: ids.spaceId, type, status, inProgress });
    // The filters may exclude the content itself, in which case the place is -1.
    const place = all.findIndex(({ id }) => id === ids.id);
    const cursor = (index: number) => {
      // The check on place is needed because -1 + 1 would offer the first content as the next one.
      // At either end the index falls outside the array, which gives undefined and so a null
      // cursor.
      const neighbour = place < 0 ? undefined : all[index];
      return neighbour ? { id: neighbour.id, contentType: kindOf(neighbour) } : null;
    };
    return done({ prevCursor: cursor(place - 1), nextCursor: cursor(place + 1), totalCount: all.length });
  },

  'POST /v2/contents': ({ state, me, now, body }) => {
    const created = createContent(state, me, now, body(ContentCreateDto));
    tellOfContent(state, created);
    return done({ content: contentDetail(state, created, me, now) });
  },
  'PATCH /v2/contents/:id': ({ state, me, now, ids, body }) =>
    updateContent(changeableContent(state, me, ids.id), now, body(ContentUpdateDto)),
  'PATCH /v1/contents/:id/setting': ({ state, me, ids, body }) => {
    const one = changeableContent(state, me, ids.id);
    // An absent value keeps the current setting, while an explicit false is still applied, which
    // || would not do.
    one.isVisibleForParticipants =
      body(ContentSettingUpdateDto).isVisibleForParticipants ?? one.isVisibleForParticipants;
  },
  'DELETE /v1/contents/:id': ({ state, me, ids }) => {
    const gone = changeableContent(state, me, ids.id);
    state.contents = state.contents.filter((other) => other !== gone);
  },
  'POST /v1/contents/:id/transition': ({ state, me, ids, body }) => {
    const { sectionIndex, contentIndex } = body(PlaceDto);
    moveContent(state, contentOf(state, me, ids.id), me, sectionIndex, contentIndex);
  },
  'POST /v1/contents/:id/renotice': ({ state, me, now, ids, body }) => {
    const one = changeableContent(state, me, ids.id);
    const { type } = body(RenoticeQueryDto);
    // The notice is made from a copy dated now, so the stored content keeps its own creation date.
    tellOfContent(state, { ...one, createdAt: now }, type === 'UNREAD');
  },

  'GET /v2/contents/:id/chats': ({ state, me, ids, query }) => {
    const one = contentOf(state, me, ids.id);
    const { take, skip } = query(ContentQueryDto);
    // The search runs over the whole thread, so the pinned comment is sent even when it lies
    // outside the requested page.
    const pinned = one.chats.find(({ id }) => id === one.pinnedChatId);
    return {
      chats: latest(one.chats, take, skip).map((chat) => lectureChatRecord(state, one, chat, me)),
      pinnedChat: pinned ? lectureChatRecord(state, one, pinned, me) : null,
    };
  },
});
