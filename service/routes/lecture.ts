/*
 * Serves a content as a lecture: attendance, start time, watching progress and the live comments.
 * Reading and commenting go through contentOf, whereas starting, pinning and the progress of all
 * participants need changeableContent. Changes to comments and marks are made on the content first
 * and then announced through lectures.tell under the lecture's id, so whoever reacts to an event
 * finds the state already changed. The factories mark and pin cover the routes that come in pairs
 * of setting and unsetting.
 */
import { LectureChatCreateDto, LectureChatUpdateDto } from '../../src/wire/records/lectureChats';
import {
  LectureProgressCreateDto,
  type LectureProgressDto,
  LectureProgressQueryDto,
  type MembersProgressDto,
} from '../../src/wire/records/lectureProgress';
import type { VimeoFilesDto } from '../../src/wire/records/videos';
import { type Call, routes } from '../route';
import { chatOf, deleteChat, editChat, toggle, writeChat } from '../school/chats';
import { changeableContent, completedAt, contentOf } from '../school/contents';
import { spaceOf } from '../school/members';
import { membersOf } from '../school/membership';
import { nicknameFor } from '../school/nicknames';
import { lectureChatRecord, memberProgress, progressOf } from '../views/contents';

/**
 * The call type shared by both factories, with the ids of the content and of one of its comments.
 */
type OnChat = Call<'/:id/chats/:chatId'>;

/** Marks a comment, or takes the mark back, and tells everybody who has the content open. */
const mark =
  (marks: 'likes' | 'curiousBy', isSet: boolean, event: string) =>
  ({ state, me, ids, lectures }: OnChat) => {
    const chat = chatOf(contentOf(state, me, ids.id).chats, ids.chatId);
    // The first argument of mark picks which list of account ids changes, so claps and curious
    // marks share this code. toggle's result replaces the list.
    chat[marks] = toggle(chat[marks], me.id, isSet);
    lectures.tell(ids.id, event, { userId: me.id });
  };

/**
 * Unlike mark, this needs the right to change the content, and there is one pin per content:
 * pinning another comment replaces it.
 */
const pin =
  (isPinned: boolean, event: string) =>
  ({ state, me, ids, lectures }: OnChat) => {
    const content = changeableContent(state, me, ids.id);
    // When pinning, chatOf looks the comment up in this content's own thread first. When
    // unpinning, the comment id in the path plays no part and the pin is simply cleared.
    content.pinnedChatId = isPinned ? chatOf(content.chats, ids.chatId).id : null;
    lectures.tell(ids.id, event, { userId: me.id });
  };

/** A content seen as a lecture: the lecture's id is the content's. */
export const lecture = routes({
  'POST /v1/lectures/:id/hits': ({ state, me, now, ids }) => {
    const { hits, chats, seen } = contentOf(state, me, ids.id);
    // The time of the first visit is kept; later visits just move the seen mark below to the
    // newest comment, or to 0 if there is none.
    if (!hits.has(me.id)) hits.set(me.id, now);
    seen.set(me.id, chats.at(-1)?.id ?? 0);
  },
  'POST /v1/lectures/:id/start': ({ state, me, now, ids }) => {
    // Starting again keeps the first start time, because ??= assigns only over null or undefined.
    changeableContent(state, me, ids.id).startedAt ??= now;
  },
  'GET /v1/lectures/:id/nickname': ({ state, me, ids }) => nicknameFor(contentOf(state, me, ids.id).id + me.id),

  'GET /v1/lectures/:id/progress/me': ({ state, me, ids }): LectureProgressDto => {
    const content = contentOf(state, me, ids.id);
    // Before anything has been watched, or when the content has no video, maxPlayTime is 0 and not
    // missing.
    return {
      progress: progressOf(content, me.id),
      maxPlayTime: content.video?.reached.get(me.id) ?? 0,
      completedAt: completedAt(content, me.id)?.toISOString() ?? null,
    };
  },
  'GET /v1/lectures/:id/progress': ({ state, me, ids, query }): MembersProgressDto => {
    const content = changeableContent(state, me, ids.id);
    const { status = 'ALL', search = '', skip = 0, take = 10 } = query(LectureProgressQueryDto);
    // Progress is worked out for those with the PARTICIPANT permission, so managers of the space
    // do not weigh on the counts.
    const members = membersOf(spaceOf(state, content.spaceId), 'PARTICIPANT').map(({ userId = 0 }) =>
      memberProgress(state, content, userId),
    );
    // The counts are taken before the filter and the paging, so they describe the whole group.
    // Progress of 100, 100, 0, 40 and 70 gives 2 finished, 1 not started and 5 - 2 - 1 = 2 in
    // progress.
    const finished = members.filter(({ progress }) => progress === 100);
    const waiting = members.filter(({ progress }) => progress === 0);
    // Comparing two booleans covers both cases: FINISHED keeps those at 100, and any other status
    // except ALL keeps those below, including 0. A member without a user is dropped even when the
    // search is empty, as undefined counts as false.
    const wanted = members.filter(
      ({ progress, user }) =>
        (status === 'ALL' || (progress === 100) === (status === 'FINISHED')) &&
        user?.displayName.toLowerCase().includes(search.toLowerCase()),
    );
    return {
      data: wanted.slice(skip, skip + take),
      count: {
        finished: finished.length,
        not_yet_started: waiting.length,
        in_progress: members.length - finished.length - waiting.length,
      },
    };
  },
  'POST /v1/lectures/:id/progress': ({ state, me, ids, body }) => {
    const { video } = contentOf(state, me, ids.id);
    const { time } = body(LectureProgressCreateDto);
    // The furthest point is kept, so going back from 90 to 30 leaves 90. Without a video, nothing
    // is recorded.
    video?.reached.set(me.id, Math.max(time, video.reached.get(me.id) ?? 0));
  },
  'GET /vimeo/:id': ({ me, url }): VimeoFilesDto | undefined =>
    me && {
      files: [1080, 720].map((height) => ({
        height,
        rendition: `${height}p`,
        link: `${url}/cdn/demo/videos/lesson.webm`,
      })),
    },

  'POST /v1/lectures/:id/chats': ({ state, me, now, ids, body, lectures }) => {
    const content = contentOf(state, me, ids.id);
    // The body's names differ from those writeChat expects, so they are renamed here and handed on
    // under its names.
    const { content: text, attachments: files, nicknameId, replyTo: replyToId } = body(LectureChatCreateDto);
    const chat = writeChat(state, content.chats, me, now, { content: text, files, nicknameId, replyToId });
    // Creation sends the whole comment record with its event, while the other events carry just
    // the id of the person acting.
    lectures.tell(ids.id, 'lecture_chat_created', lectureChatRecord(state, content, chat, me));
    return lectureChatRecord(state, content, chat, me);
  },
  'PATCH /v1/lectures/:id/chats/:chatId': ({ state, me, now, ids, body, lectures }) => {
    editChat(chatOf(contentOf(state, me, ids.id).chats, ids.chatId), me, now, body(LectureChatUpdateDto).content);
    lectures.tell(ids.id, 'lecture_chat_updated', { userId: me.id });
  },
  'DELETE /v1/lectures/:id/chats/:chatId': ({ state, me, now, ids, lectures }) => {
    const content = contentOf(state, me, ids.id);
    // The content stands where a post would for ordinary comments, as the owner of the thread.
    deleteChat(state, content, content.chats, ids.chatId, me, now);
    lectures.tell(ids.id, 'lecture_chat_deleted', { userId: me.id });
  },
  'POST /v1/lectures/:id/chats/:chatId/pin': pin(true, 'lecture_chat_pinned'),
  'DELETE /v1/lectures/:id/chats/:chatId/pin': pin(false, 'lecture_chat_unpinned'),
  'POST /v1/lectures/:id/chats/:chatId/clap': mark('likes', true, 'lecture_chat_clap_created'),
  'DELETE /v1/lectures/:id/chats/:chatId/clap': mark('likes', false, 'lecture_chat_clap_deleted'),
  'POST /v1/lectures/:id/chats/:chatId/curious': mark('curiousBy', true, 'lecture_chat_curious_created'),
  'DELETE /v1/lectures/:id/chats/:chatId/curious': mark('curiousBy', false, 'lecture_chat_curious_deleted'),
});
