import assert from 'node:assert/strict';
import { test } from 'node:test';

import type { SurveyNewQuestionResponseDto } from '../../../../wire/records/surveys';
import { choose, type Entries, isWhole, withEntry } from './entries';

const question = (id: number, answerType: SurveyNewQuestionResponseDto['answerType']) => ({
  id,
  answerType,
  title: '',
  required: id < 3,
  attachments: [],
  choiceItems: [],
});
const questions = [question(1, 'SELECT'), question(2, 'TEXT'), question(3, 'MULTI_SELECT')] as const;
const [one, , many] = questions;

const write = (textAnswer: string) => (entries: Entries) => withEntry(entries, { questionId: 2, textAnswer });
const tap = (asked: SurveyNewQuestionResponseDto, choice: number) => (entries: Entries) =>
  choose(entries, asked, choice);

test('answers are kept as they are given, and the required ones are asked for', () => {
  const cases: [steps: ((entries: Entries) => Entries)[], answers: unknown[], isDone: boolean][] = [
    [[tap(one, 5), tap(one, 6)], [[6]], false],
    [[tap(one, 5), tap(one, 5), write(' ')], [[], ' '], false],
    [[write('a'), tap(one, 5), write('ab')], ['ab', [5]], true],
    [[write('a'), write(''), tap(one, 5)], ['', [5]], false],
    [[tap(many, 8), tap(many, 7), tap(many, 9), tap(many, 8)], [[7, 9]], false],
  ];
  for (const [steps, answers, isDone] of cases) {
    const entries = steps.reduce<Entries>((all, step) => step(all), []);
    assert.deepEqual(
      entries.map(({ textAnswer, choiceItemIds }) => textAnswer ?? choiceItemIds),
      answers,
    );
    assert.equal(isWhole(questions, entries), isDone);
  }
});
