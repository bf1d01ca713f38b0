import type { ContentDetailDto } from '../../src/wire/records/contentDetails';
import type { MeetingProviderDto, VodResponseDto } from '../../src/wire/records/contentProviders';
import type { ContentDetailProfileDto, ContentReadDto } from '../../src/wire/records/contents';
import type { LectureChatDto, LectureChatReplyDto } from '../../src/wire/records/lectureChats';
import type { MembersProgressDto } from '../../src/wire/records/lectureProgress';
import type { QuizDto } from '../../src/wire/records/quizzes';
import { pick } from '../answers';
import { completedAt, endOf, joinUrlOf, statusOf } from '../school/contents';
import { isAdmin, spaceOf } from '../school/members';
import { resultOf } from '../school/quizzes';
import type { Account, Chat, Content, Quiz, State, Video } from '../state';
import { authorOf, fateOf } from './authors';
import { remains } from './posts';

const text = (date?: Date | null) => date?.toISOString() ?? null;

function lecturerOf(state: State, { spaceId, lecturerId }: Content): ContentDetailProfileDto {
  return { ...pick(authorOf(state, spaceId, lecturerId), 'id', 'displayName', 'role'), ...fateOf(state, lecturerId) };
}

export function progressOf(content: Content, userId: number): number {
  const { video } = content;
  if (!video || completedAt(content, userId)) return completedAt(content, userId) ? 100 : 0;
  return Math.floor((100 * (video.reached.get(userId) ?? 0)) / (video.duration || 1));
}

function videoRecord(content: Content, video: Video, { id: userId }: Account): VodResponseDto {
  const { id, title } = content;
  return {
    ...pick(video, 'hasUserProgress', 'isSpeedRestricted', 'duration', 'link'),
    providerType: 'VIMEO',
    id,
    vimeoId: video.link ? null : id,
    size: 2_400_000,
    name: title,
    progress: progressOf(content, userId),
    maxPlayTime: video.reached.get(userId) ?? 0,
    thumbnail: `demo/pictures/${id}.jpg`,
  };
}

function meetingRecord({ id, lecturerId, meeting, startedAt }: Content): MeetingProviderDto {
  return {
    waitingRoom: false,
    joinBeforeHost: false,
    muteUponEntry: false,
    autoRecording: 'none',
    autoCreateVod: false,
    ...pick(meeting, 'waitingRoom', 'joinBeforeHost', 'muteUponEntry', 'autoRecording', 'autoCreateVod'),
    providerType: 'ZOOM',
    id: String(id),
    hostId: lecturerId,
    joinUrl: joinUrlOf(id),
    startUrl: `https://meet.example.com/start/${id}`,
    password: '',
    isRunning: startedAt !== null,
  };
}

const chatCount = ({ chats }: Content) => chats.filter(({ deletedAt }) => !deletedAt).length;

/** What the list and the detail of a content have in common. */
function commonRecord(state: State, content: Content, me: Account, now: Date) {
  return {
    ...pick(content, 'id', 'title', 'description', 'sectionId', 'isNotificationEnabled', 'isVisibleForParticipants'),
    courseId: content.spaceId,
    lecturer: lecturerOf(state, content),
    createdAt: content.createdAt.toISOString(),
    updatedAt: content.updatedAt.toISOString(),
    reservedAt: text(content.reservedAt),
    expiredAt: text(endOf(content)),
    deletedAt: null,
    duration: content.duration,
    isCreatedByInstituteAdmin: false,
    isComplete: completedAt(content, me.id) !== null,
    status: statusOf(content, now),
  };
}

const placeOf = (state: State, content: Content) =>
  state.contents.filter(({ sectionId }) => sectionId === content.sectionId).indexOf(content);

export function contentRecord(state: State, content: Content, me: Account, now: Date): ContentReadDto {
  const { writtenAs, quiz, video, startedAt, chats, seen } = content;
  const record = {
    ...commonRecord(state, content, me, now),
    lectureIndex: placeOf(state, content),
    sectionTitle: spaceOf(state, content.spaceId).sections.find(({ id }) => id === content.sectionId)?.title ?? '',
    isNew: !content.hits.has(me.id),
    chatCount: chatCount(content),
    hasNewChat: (chats.at(-1)?.id ?? 0) > (seen.get(me.id) ?? 0),
  };
  if (video) {
    const played = videoRecord(content, video, me);
    const shown = pick(played, 'progress', 'maxPlayTime', 'hasUserProgress', 'link', 'thumbnail', 'duration');
    return { ...record, ...shown, lectureType: 'VOD', video: video.duration > 0 ? played : null };
  }
  if (quiz) {
    const score = resultOf(quiz, me.id)?.score ?? null;
    return { ...record, ...pick(quiz, 'showScoreAfterFinish'), lectureType: 'QUIZ', score };
  }
  if (writtenAs === 'ZOOM_EXTERNAL')
    return {
      ...record,
      lectureType: writtenAs,
      startedAt: text(startedAt),
      endedAt: startedAt && text(endOf(content)),
    };
  return { ...record, lectureType: writtenAs };
}

/** Whoever still has to answer does not learn which options are right. */
function quizRecord(state: State, { id, spaceId }: Content, quiz: Quiz, me: Account): QuizDto {
  const { questions } = quiz;
  const isLeading = isAdmin(state, spaceOf(state, spaceId), me);
  return {
    ...pick(quiz, 'version', 'showScoreAfterFinish', 'scorePerQuestion'),
    id,
    questions: isLeading
      ? questions
      : questions.map((question) => ({
          ...question,
          options: question.options.map((option) => pick(option, 'id', 'text', 'order', 'attachments')),
        })),
    attachments: [],
  };
}

export function contentDetail(state: State, content: Content, me: Account, now: Date): ContentDetailDto {
  const { writtenAs, attachments, urls, quiz, video, hits } = content;
  const record = {
    ...commonRecord(state, content, me, now),
    attachments,
    urls,
    contentIndex: placeOf(state, content),
    hasSubmitter: quiz ? quiz.submissions.size > 0 : hits.size > 0,
  };
  if (video) return { ...record, contentType: 'VOD', provider: videoRecord(content, video, me) };
  if (quiz) return { ...record, contentType: 'QUIZ', quiz: quizRecord(state, content, quiz, me) };
  if (writtenAs === 'ZOOM_EXTERNAL') {
    const meeting = meetingRecord(content);
    return { ...record, contentType: writtenAs, zoomMeeting: meeting, provider: meeting };
  }
  return { ...record, contentType: writtenAs };
}

export function memberProgress(state: State, content: Content, userId: number): MembersProgressDto['data'][number] {
  const { role, ...profile } = authorOf(state, content.spaceId, userId);
  return {
    user: pick(profile, 'id', 'displayName', 'pictureUrl'),
    role,
    progress: progressOf(content, userId),
    completedAt: text(completedAt(content, userId)),
    isDeletedUser: fateOf(state, userId).isDeletedUser,
  };
}

function replyRecord(state: State, { spaceId }: Content, chat: Chat): LectureChatReplyDto {
  return {
    ...pick(chat, 'id', 'nickname'),
    ...withTypes(remains(chat)),
    author: { ...authorOf(state, spaceId, chat.authorId), ...fateOf(state, chat.authorId) },
    deletedAt: text(chat.deletedAt),
  };
}

const withTypes = ({ content, attachments }: Pick<Chat, 'content' | 'attachments'>) => ({
  content,
  attachments: attachments.map(({ type = 'FILE', ...file }) => ({ ...file, type })),
});

export function lectureChatRecord(state: State, content: Content, chat: Chat, me: Account): LectureChatDto {
  const answered = content.chats.find(({ id }) => id === chat.replyToId);
  return {
    ...replyRecord(state, content, chat),
    isAnonymous: chat.nickname !== null,
    isEdited: chat.updatedAt > chat.createdAt,
    replyTo: answered ? replyRecord(state, content, answered) : null,
    createdAt: chat.createdAt.toISOString(),
    isDeletedByAdmin: chat.isDeletedByAdmin,
    isCreatedByInstituteAdmin: false,
    courseId: content.spaceId,
    lectureId: content.id,
    clapUsers: chat.likes.map((id) => ({ id })),
    clapCount: chat.likes.length,
    hasMyClap: chat.likes.includes(me.id),
    curiousUsers: chat.curiousBy.map((id) => ({ id })),
    curiousCount: chat.curiousBy.length,
    hasMyCurious: chat.curiousBy.includes(me.id),
  };
}
