import { untouched } from '../school/contents';
import type { Content, Quiz, Space } from '../state';
import { type Lesson, lessons } from './lessons';
import { richText } from './richText';
import { lastDay } from './school';

const DAY = 86_400_000;

/** One lesson a week, each with a note that stays open and an exercise for the week; the last is still to come. */
export function writeContents(spaces: Space[], now: Date): Content[] {
  return spaces.flatMap((space) => {
    const all = space.sections.length > 0 ? (lessons[space.id] ?? []) : [];
    const written = all.flatMap((lesson, week) => {
      const start = new Date(lastDay(space, now).getTime() + (week - all.length + 1.3) * 7 * DAY);
      const open = writeContent(space, week * 2, lesson, start);
      const note = { ...open, ...alwaysOpen, description: richText(lesson.idea) };
      const task = { ...writeContent(space, week * 2 + 1, lesson, start), ...exercise(week, lesson, all) };
      if (start < now) letStudentsAnswer(task.quiz, space, start);
      if (start < now && task.writtenAs === 'ZOOM_EXTERNAL') task.startedAt = start;
      return [note, task];
    });
    // Somebody has uploaded a film just now, and it is still being prepared.
    const [first] = all;
    if (first && space.isCocreateActive) {
      const film = { ...video, duration: 0, reached: new Map<number, number>() };
      written.push({ ...writeContent(space, 99, first, now), ...alwaysOpen, title: 'How we work', video: film });
    }
    const place = ({ sectionId }: Content) => space.sections.findIndex(({ id }) => id === sectionId);
    return written.toSorted((a, b) => place(a) - place(b));
  });
}

function writeContent({ id: spaceId, sections, members }: Space, number: number, lesson: Lesson, start: Date): Content {
  const id = spaceId * 10_000 + number;
  const teacher = members.find(({ isOwner }) => isOwner)?.userId ?? 1;
  const createdAt = new Date(start.getTime() - 5 * DAY);
  return {
    id,
    spaceId,
    sectionId: sections.find(({ title }) => title === lesson.tag)?.id ?? 0,
    writtenAs: 'NOTE',
    title: lesson.name,
    description: richText(lesson.task),
    lecturerId: teacher,
    reservedAt: start,
    duration: 7 * 24 * 60,
    startedAt: null,
    isNotificationEnabled: true,
    isVisibleForParticipants: true,
    attachments: [{ id, type: 'IMAGE', url: `demo/pictures/${id}.jpg`, size: 240_000 }],
    ...untouched(),
    createdAt,
    updatedAt: createdAt,
  };
}

const alwaysOpen = { reservedAt: null, duration: null };
const video = { hasUserProgress: true, isSpeedRestricted: false, duration: 10, link: null };

/** A video, a quiz, a link and a meeting in turn. */
function exercise(week: number, lesson: Lesson, all: Lesson[]): Partial<Content> {
  const exercises: Partial<Content>[] = [
    { video: { ...video, reached: new Map() } },
    // Quizzes stay open long enough for one to be there at any time.
    { quiz: writeQuiz(lesson, all), duration: 5 * 7 * 24 * 60 },
    { writtenAs: 'URL', urls: ['https://example.com/articles/today'] },
    { writtenAs: 'ZOOM_EXTERNAL', duration: 50 },
  ];
  return exercises[week % exercises.length] ?? {};
}

/** Asks what was asked in class: only one of the answers belongs to the question. */
function writeQuiz(lesson: Lesson, all: Lesson[]): Quiz {
  const asked = [lesson, ...all.filter((other) => other !== lesson).slice(0, 2)];
  return {
    version: 1,
    showScoreAfterFinish: true,
    scorePerQuestion: 10,
    questions: asked.map(({ ask, answer }, order) => ({
      id: order + 1,
      type: order < 2 ? 'SingleSelect' : 'MultipleSelect',
      order,
      text: richText(ask),
      options: asked.map((other, place) => ({
        id: order * 10 + place + 1,
        text: richText(other.answer),
        isCorrect: other.answer === answer,
        order: place,
        attachments: [],
      })),
      attachments: [],
    })),
    submissions: new Map(),
  };
}

/** Two of three students have done a quiz, some better than others; those whom people sign in as have it before them. */
function letStudentsAnswer(quiz: Quiz | undefined, { members }: Space, start: Date) {
  for (const { userId = 0, status } of members) {
    if (!quiz || status !== 'PARTICIPATING' || userId < 10 || userId % 3 === 0) continue;
    const chosen = new Map(
      quiz.questions.map(({ id, options }) => [id, [options[userId % (id + 1)] ?? options[0]!].map((one) => one.id)]),
    );
    quiz.submissions.set(userId, { chosen, completedAt: new Date(start.getTime() + userId * 3_600_000) });
  }
}
