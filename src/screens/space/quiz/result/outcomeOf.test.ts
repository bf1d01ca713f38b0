import assert from 'node:assert/strict';
import { test } from 'node:test';

import { outcomeOf, type SubmittedAnswer } from './outcomeOf';

/** Where nothing single was asked for. */
const noSingle = { isCorrect: false, submittedOptionId: null, correctOptionId: null };

test('each option shows whether it was chosen, and whether that was right', () => {
  const cases: [answer: SubmittedAnswer | undefined, looks: string][] = [
    [{ isCorrect: false, submittedOptionIds: [1, 2], correctOptionIds: [2, 3] }, 'wrong right missed plain'],
    [{ isCorrect: false, submittedOptionId: 1, correctOptionId: 4 }, 'wrong plain plain missed'],
    [{ isCorrect: false, submittedOptionId: null, correctOptionId: 4 }, 'plain plain plain missed'],
    [{ ...noSingle, submittedOptionIds: [1, 2], correctOptionIds: [2] }, 'wrong right plain plain'],
    [undefined, 'plain plain plain plain'],
  ];
  for (const [answer, looks] of cases) assert.equal([1, 2, 3, 4].map((id) => outcomeOf(id, answer)).join(' '), looks);
});
