import type { LectureStatus } from '../../src/wire/contents';
import { ContentNotFound, NoExistType, NoPermission, SectionNotFound } from '../../src/wire/errorCodes';
import type { ContentCreateDto, ContentUpdateDto } from '../../src/wire/records/contentBodies';
import type * as IContent from '../../src/wire/records/contentList';
import { refuse } from '../refusal';
import { type Account, type Content, newId, type Space, type State, type WrittenKind } from '../state';
import { isAdmin, memberOf, participation, spaceOf } from './members';

export function kindOf({ video, quiz, writtenAs }: Content): WrittenKind | 'VOD' | 'QUIZ' {
  if (video) return 'VOD';
  return quiz ? 'QUIZ' : writtenAs;
}

export const endOf = ({ reservedAt, duration }: Content): Date | null =>
  reservedAt && duration ? new Date(reservedAt.getTime() + duration * 60_000) : null;

/** A meeting whose time has come waits until its host starts it. */
export function statusOf(content: Content, now: Date): LectureStatus {
  const end = endOf(content);
  if (content.reservedAt && now < content.reservedAt) return 'LECTURE_RESERVED';
  if (end && now >= end) return 'LECTURE_ENDED';
  return content.writtenAs === 'ZOOM_EXTERNAL' && !content.startedAt ? 'LECTURE_DELAYING' : 'LECTURE_ON_AIR';
}

/** A quiz is complete when it is submitted, a video when it has been seen to its end, all else once it was opened. */
export function completedAt({ quiz, video, hits }: Content, userId: number): Date | null {
  if (quiz) return quiz.submissions.get(userId)?.completedAt ?? null;
  if (video && !video.link && (video.reached.get(userId) ?? 0) < video.duration) return null;
  return hits.get(userId) ?? null;
}

/** Administrators write coursework, and everybody does where participants may. */
export function writtenSpace(state: State, spaceId: number, me: Account): Space {
  const space = spaceOf(state, spaceId);
  if (!isAdmin(state, space, me)) {
    memberOf(space, me);
    if (!space.isCocreateActive) refuse(403, NoPermission);
  }
  return space;
}

const sees = (state: State, content: Content, me: Account) =>
  content.isVisibleForParticipants ||
  content.lecturerId === me.id ||
  isAdmin(state, spaceOf(state, content.spaceId), me);

/** Of a hidden quiz participants still learn that it is hidden. */
export function contentOf(state: State, me: Account, id: number): Content {
  const content = state.contents.find((one) => one.id === id);
  if (!content || !(content.quiz || sees(state, content, me))) return refuse(404, ContentNotFound);
  memberOf(spaceOf(state, content.spaceId), me);
  return content;
}

/** Only its author and administrators change a content. */
export function changeableContent(state: State, me: Account, id: number): Content {
  const content = contentOf(state, me, id);
  if (content.lecturerId !== me.id && !isAdmin(state, spaceOf(state, content.spaceId), me)) refuse(403, NoPermission);
  return content;
}

export function findContents(state: State, me: Account, now: Date, wanted: IContent.GetListDto & { spaceId?: number }) {
  const { sectionId, spaceId, type, status, inProgress, keyword = '' } = wanted;
  return state.contents.filter(
    (content) =>
      (!sectionId || content.sectionId === sectionId) &&
      (!spaceId || content.spaceId === spaceId) &&
      (!type || kindOf(content) === type) &&
      (!status || statusOf(content, now) === status) &&
      (!inProgress || !completedAt(content, me.id)) &&
      content.title.toLowerCase().includes(keyword.toLowerCase()) &&
      sees(state, content, me),
  );
}

/** Meetings are held at made-up addresses. */
export const joinUrlOf = (id: number) => `https://meet.example.com/join/${id}`;

/** Those that their hosts have started in the spaces of this person. */
export const runningMeetings = (state: State, me: Account, now: Date) =>
  state.contents.filter(
    (content) =>
      content.startedAt &&
      statusOf(content, now) === 'LECTURE_ON_AIR' &&
      participation(spaceOf(state, content.spaceId), me),
  );

const toDate = (text: string | null) => (text ? new Date(text) : null);

const writtenKinds: WrittenKind[] = ['NOTE', 'URL', 'ZOOM_EXTERNAL'];

/** What a content gathers once it is there. */
export const untouched = (): Pick<Content, 'urls' | 'meeting' | 'chats' | 'seen' | 'pinnedChatId' | 'hits'> => ({
  urls: [],
  meeting: {},
  chats: [],
  seen: new Map(),
  pinnedChatId: null,
  hits: new Map(),
});

/** The space to which a part of the coursework belongs. */
export const spaceWithSection = (state: State, id: number | undefined): Space | undefined =>
  state.spaces.find(({ sections }) => sections.some((section) => section.id === id));

export function createContent(state: State, me: Account, now: Date, body: ContentCreateDto): Content {
  const home = spaceWithSection(state, body.sectionId);
  const space = writtenSpace(state, home?.id ?? refuse(404, SectionNotFound), me);
  const kind = writtenKinds.find((written) => written === body.lectureType);
  const content: Content = {
    id: newId(state),
    spaceId: space.id,
    sectionId: body.sectionId,
    writtenAs: kind ?? refuse(400, NoExistType),
    title: '',
    description: '',
    lecturerId: me.id,
    reservedAt: null,
    duration: null,
    startedAt: null,
    isNotificationEnabled: false,
    isVisibleForParticipants: true,
    attachments: [],
    ...untouched(),
    createdAt: now,
    updatedAt: now,
  };
  updateContent(content, now, body);
  state.contents.push(content);
  return content;
}

/** What an update leaves out stays as it is. Without a start the content is open for ever. */
export function updateContent(content: Content, now: Date, update: ContentUpdateDto) {
  const { title, description, sectionId, isNotificationEnabled, urls, attachments, reservedAt, duration } = update;
  content.title = title ?? content.title;
  content.description = description ?? content.description;
  content.sectionId = sectionId ?? content.sectionId;
  content.isNotificationEnabled = isNotificationEnabled ?? content.isNotificationEnabled;
  content.urls = urls ?? content.urls;
  content.meeting = update.settings ?? content.meeting;
  if (reservedAt !== undefined) content.reservedAt = toDate(reservedAt);
  content.duration = duration ?? content.duration;
  content.updatedAt = now;
  if (attachments)
    content.attachments = attachments.map(({ type, url, size }, index) => ({ id: index + 1, type, url, size }));
}

/** To a place of a section, both counted from 0. */
export function moveContent(state: State, content: Content, me: Account, sectionIndex: number, contentIndex: number) {
  const space = writtenSpace(state, content.spaceId, me);
  const section = space.sections[sectionIndex] ?? refuse(404, SectionNotFound);
  const others = state.contents.filter((other) => other !== content);
  const next = others.filter(({ sectionId }) => sectionId === section.id)[contentIndex];
  content.sectionId = section.id;
  state.contents = others.toSpliced(next ? others.indexOf(next) : others.length, 0, content);
}
