import assert from 'node:assert/strict';
import { beforeEach, test } from 'node:test';

import { createState } from '../demo/createState';
import type { Content, State } from '../state';
import { completedAt, findContents, kindOf, moveContent, statusOf } from './contents';
import { submit } from './quizzes';

const now = new Date('2027-03-01T09:00:00Z');
const minutes = (count: number) => new Date(now.getTime() + count * 60_000);
let state: State;
beforeEach(() => (state = createState(now)));

const person = (id: number) => state.accounts.find((account) => account.id === id)!;
const any = (kind: string): Content => state.contents.find((content) => kindOf(content) === kind)!;

test('a content goes from reserved to ended, a meeting waits for its host in between', () => {
  const period = { reservedAt: minutes(0), duration: 30 };
  const quiz = { ...any('QUIZ'), ...period };
  const meeting = { ...any('ZOOM_EXTERNAL'), ...period, startedAt: null };
  const statuses = (content: Content) => [-1, 0, 29, 30].map((minute) => statusOf(content, minutes(minute)));
  const [before, on, after] = ['LECTURE_RESERVED', 'LECTURE_ON_AIR', 'LECTURE_ENDED'];
  assert.deepEqual(statuses(quiz), [before, on, on, after]);
  assert.deepEqual(statuses(meeting), [before, 'LECTURE_DELAYING', 'LECTURE_DELAYING', after]);
  assert.deepEqual(statuses({ ...meeting, startedAt: minutes(5) }), [before, on, on, after]);
  assert.equal(statusOf({ ...quiz, reservedAt: null }, now), on);
});

test('participants see no hidden contents', () => {
  const hidden = any('NOTE');
  hidden.isVisibleForParticipants = false;
  const sees = (id: number) => findContents(state, person(id), now, { spaceId: hidden.spaceId }).includes(hidden);
  assert.deepEqual([sees(1), sees(2)], [true, false]);
});

test('a quiz is answered once, in time, and only all right options count', () => {
  const content = { ...any('QUIZ'), reservedAt: minutes(0), duration: 30 };
  const [question] = content.quiz!.questions;
  const quiz = { ...content.quiz!, questions: [{ ...question!, type: 'MultipleSelect' as const }] };
  quiz.questions[0]!.options.forEach((option) => (option.isCorrect = option.order < 2));
  const [first, second, third] = question!.options.map(({ id }) => id) as [number, number, number];
  const answer = (user: number, optionIds: number[], at = now, version = 1) =>
    submit(content, quiz, person(user), at, { version, answers: [{ questionId: question!.id, optionIds }] }).score;

  assert.deepEqual([answer(2, [second, first]), answer(4, [first]), answer(5, [first, second, third])], [10, 0, 0]);
  assert(completedAt({ ...content, quiz }, 2));
  assert.throws(() => answer(2, [first]), /already submitted/);
  assert.throws(() => answer(6, [first], minutes(31)), /expired/);
  assert.throws(() => answer(6, [first], now, 2), /version/);
});

test('a content moves to a place of another section', () => {
  const space = state.spaces[0]!;
  const inSection = (index: number) =>
    state.contents.filter(({ sectionId }) => sectionId === space.sections[index]?.id).map(({ id }) => id);
  const [moved] = inSection(0) as [number];
  const [first, ...rest] = inSection(1);
  moveContent(
    state,
    state.contents.find(({ id }) => id === moved)!,
    person(1),
    1,
    1,
  );
  assert.deepEqual(inSection(1), [first, moved, ...rest]);
  assert(!inSection(0).includes(moved));
});
