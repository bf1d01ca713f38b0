import { nicknameFor } from '../school/nicknames';
import type { Chat, Post, Space } from '../state';
import { type Form, forms, smallTalk } from './forms';
import { type Lesson, lessons } from './lessons';
import { richText } from './richText';
import { lastDay } from './school';

const HOUR = 3_600_000;
const MEMBER = 2;

/** Always the same number from 0 to 1 for the same question. */
function chance(...seeds: number[]): number {
  let mixed = 0x9e3779b9;
  for (const seed of seeds) {
    mixed = Math.imul(mixed ^ seed, 0x85ebca6b);
    mixed ^= mixed >>> 13;
  }
  return (Math.imul(mixed, 0xc2b2ae35) >>> 0) / 2 ** 32;
}

const pick = <T>(list: readonly T[], ...seeds: number[]): T => list[Math.floor(chance(...seeds) * list.length)]!;

/** Posts stand closer together the newer they are. */
const writtenAt = (now: Date, space: Space, fromEnd: number) =>
  new Date(lastDay(space, now).getTime() - HOUR * (fromEnd + 0.2 + space.id / 10) ** 1.6);

/** Every lesson of every space in every form, oldest first. */
export function writePosts(spaces: Space[], now: Date): Post[] {
  return spaces
    .flatMap((space) => {
      const kinds = forms[space.mainLanguage === 'ko' ? 'ko' : 'en'];
      const sketches = (lessons[space.id] ?? []).flatMap((lesson) => kinds.map((form) => ({ lesson, form })));
      space.lastPostIndex = sketches.length;
      return sketches.map(({ lesson, form }, place) =>
        writePost(space, place + 1, lesson, form, writtenAt(now, space, sketches.length - 1 - place), now),
      );
    })
    .sort((a, b) => a.createdAt.getTime() - b.createdAt.getTime());
}

function tagFor({ tags }: Space, lesson: Lesson, { paper, type }: Form) {
  const [task, question] = tags;
  const matter = tags.find(({ translations }) => translations[0]?.name === lesson.tag);
  return (paper ? task : type === 'Question' ? question : matter)!;
}

function writePost(space: Space, index: number, lesson: Lesson, form: Form, createdAt: Date, now: Date): Post {
  const id = space.id * 1000 + index;
  const participating = space.members.flatMap(({ userId, roleId, status }) =>
    userId && status === 'PARTICIPATING' ? [{ userId, isTeacher: roleId === space.roles[0]?.id }] : [],
  );
  const teachers = participating.filter(({ isTeacher }) => isTeacher).map(({ userId }) => userId);
  const students = participating.filter(({ isTeacher }) => !isTeacher).map(({ userId }) => userId);
  const authorId = pick(form.by === 'teacher' ? teachers : students, id, 1);
  const age = now.getTime() - createdAt.getTime();
  const { type = 'Note' } = form;

  /** Those whom the post moves: few mostly, many now and then. */
  const some = (seed: number) =>
    new Set(
      participating
        .map(({ userId }) => userId)
        .filter((userId) => userId !== authorId && chance(id, userId, seed) < 0.05 + 0.6 * chance(id, seed) ** 4),
    );

  const hidesRooms = type === 'Feedback' && index % 20 > 10;
  const nicknameOf = (writer: number) => {
    if (writer === authorId) return form.isAnonymous ? nicknameFor(id) : null;
    return hidesRooms ? nicknameFor(id + writer) : null;
  };

  const write = (number: number, writer: number, text: string): Chat => {
    const writtenOn = new Date(createdAt.getTime() + (Math.min(age, 30 * HOUR) * number) / 9);
    return {
      id: id * 100 + number,
      authorId: writer,
      nickname: nicknameOf(writer),
      content: richText(text),
      attachments: [],
      curiousBy: [],
      likes: students.filter((userId) => chance(id, number, userId) < 0.1),
      replyToId: null,
      createdAt: writtenOn,
      updatedAt: writtenOn,
      deletedAt: null,
      isDeletedByAdmin: false,
    };
  };

  const language = space.mainLanguage === 'ko' ? 'ko' : 'en';
  const answer = form.answer?.(lesson);
  const talk = Array.from({ length: Math.floor(chance(id, 2) ** 2 * 6) }, (_, place) =>
    write(place + 2, pick(students, id, place), pick(smallTalk[language], id, place, 3)),
  );
  const chats = [...(answer ? [write(1, pick(teachers, id, 4), answer)] : []), ...talk];
  const rooms = students
    .filter((userId) => userId !== MEMBER)
    .slice(0, 3)
    .map((initiatorId, place) => ({
      id: id * 10 + place,
      initiatorId,
      seen: new Map<number, number>(),
      chats: [write(place * 2 + 1, initiatorId, lesson.ask), write(place * 2 + 2, authorId, lesson.answer)],
    }));

  const isNew = age < 30 * HOUR;
  const readers = participating.map(({ userId }) => userId).filter((userId) => !isNew || chance(id, userId) < 0.4);
  /** Of a longer talk they have seen the first comments only. */
  const seen = chats.length > 3 ? chats[1] : chats.at(-1);
  return {
    id,
    spaceId: space.id,
    index,
    type,
    title: form.title?.(lesson) ?? null,
    content: richText(form.text(lesson)),
    tagIds: [tagFor(space, lesson, form).id],
    attachments: [
      ...Array.from({ length: form.pictures ?? 0 }, (_, place) => ({
        url: `demo/pictures/${id}-${place}.jpg`,
        size: 240_000,
      })),
      ...(form.paper ? [{ url: `demo/papers/${form.paper}`, size: 84_000 }] : []),
    ],
    videos: [],
    authorId,
    nickname: nicknameOf(authorId),
    pinnedAt: form.paper && age < 200 * HOUR ? createdAt : null,
    isResolved: type === 'Question' && chance(id, 6) < 0.7,
    isEmergency: false,
    isAnonymousFeedback: hidesRooms,
    permission: type === 'Feedback' ? 'COURSE_ADMIN' : null,
    chats: type === 'Feedback' ? [] : chats,
    rooms: type === 'Feedback' ? rooms : [],
    seen: new Map(seen && readers.map((userId) => [userId, seen.id])),
    reactions: {
      clap: type === 'Feedback' ? new Set() : some(7),
      curious: type === 'Question' ? some(8) : new Set(),
      interest: type === 'Note' ? some(9) : new Set(),
    },
    readers: new Set(readers),
    mutedBy: new Set(),
    createdAt,
    updatedAt: createdAt,
  };
}
