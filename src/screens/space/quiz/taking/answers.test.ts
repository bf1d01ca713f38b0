import assert from 'node:assert/strict';
import { test } from 'node:test';

import type { QuizQuestionDto } from '../../../../wire/records/quizzes';
import { answerWith, type Answers } from './answers';

const question = (id: number, type: QuizQuestionDto['type']): QuizQuestionDto => ({
  id,
  type,
  order: id,
  text: '',
  options: [],
});
const one = question(1, 'SingleSelect');
const many = question(2, 'MultipleSelect');

test('one answer stays chosen, several come and go, and questions keep their order', () => {
  const cases: [taps: [QuizQuestionDto, number][], answers: Answers][] = [
    [
      [
        [one, 2],
        [one, 3],
        [one, 3],
      ],
      [{ questionId: 1, optionIds: [3] }],
    ],
    [
      [
        [many, 1],
        [many, 3],
        [many, 1],
      ],
      [{ questionId: 2, optionIds: [3] }],
    ],
    [
      [
        [many, 1],
        [many, 1],
      ],
      [{ questionId: 2, optionIds: [] }],
    ],
    [
      [
        [many, 5],
        [one, 2],
        [many, 4],
      ],
      [
        { questionId: 2, optionIds: [5, 4] },
        { questionId: 1, optionIds: [2] },
      ],
    ],
  ];
  for (const [taps, answers] of cases)
    assert.deepEqual(
      taps.reduce<Answers>((all, [asked, option]) => answerWith(all, asked, option), []),
      answers,
    );
});
