import assert from 'node:assert/strict';
import { test } from 'node:test';

import { documentName } from './documentName';

const cases: [url: string, shown: string, name?: string][] = [
  ['posts/1/plan.pdf', 'plan.pdf'],
  ['posts/1/plan.v2.final.pdf', 'plan.pdf'],
  ['posts/1/README', 'README'],
  ['posts/1/%EA%B3%84%ED%9A%8D.pdf', '계획.pdf'],
  ['posts/1/100%.pdf', '100%.pdf'],
  ['posts/1/a.b.pdf', 'The plan', 'The plan'],
  ['posts/1/Marks_\u202efdp.apk', 'Marks_fdp.apk'],
  ['posts/1/a', 'Marks_fdp.apk', 'Marks_\u202efdp.apk'],
];

for (const [url, shown, name] of cases)
  test(`${url} is called ${shown}`, () => {
    assert.equal(documentName({ url, name }), shown);
  });
