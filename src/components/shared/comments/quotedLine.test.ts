import assert from 'node:assert/strict';
import { test } from 'node:test';

import { isWordless } from './quotedLine';

test('only files that come with an empty line stand alone', () => {
  const attachments = [{ url: 'posts/1/sea.png' }];
  const delta = (insert: unknown) => JSON.stringify({ ops: [{ insert }, { insert: '\n' }] });
  const cases: [content: string, isAlone: boolean][] = [
    ['', true],
    [delta(' '), true],
    [delta('By the sea'), false],
    [delta({ formula: 'e^x' }), false],
  ];
  for (const [content, isAlone] of cases) assert.equal(isWordless({ content, attachments }), isAlone, content);
  assert.equal(isWordless({ content: delta({ video: 'https://a.example' }), attachments: [] }), false);
});
