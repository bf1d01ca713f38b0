import assert from 'node:assert/strict';
import { test } from 'node:test';

import { isValidText, type FieldRules } from './fieldRules';

const isWrong = (text: string) => text !== 'right';
const cases: [text: string, rules: FieldRules, valid: boolean][] = [
  ['', { required: true }, false],
  ['', { onValidationText: isWrong }, true],
  ['left', { onValidationText: isWrong }, false],
  ['right', { onValidationText: isWrong }, true],
  ['abc', { maxCharacter: 3 }, true],
  ['ab😀', { maxCharacter: 3 }, false],
  ['', { minRange: 1 }, false],
  ['150', { maxRange: 100 }, false],
  [' 99 ', { maxRange: 100 }, true],
  ['abc', { minRange: 1, maxRange: 100 }, true],
  ['-5', { minRange: 0 }, true],
];

for (const [text, rules, valid] of cases)
  test(`"${text}" is ${valid ? 'right' : 'wrong'} for ${Object.keys(rules).join(', ')}`, () => {
    assert.equal(isValidText(text, rules), valid);
  });
