import assert from 'node:assert/strict';
import { test } from 'node:test';

import { AttachmentDto, AttachmentV2Dto } from './attachments';
import { CategoryCreateDto } from './categories';
import { check } from './check';

/** A type, what arrives, and the fields that are refused. */
const cases: [type: new () => object, arrived: object, refused?: string[]][] = [
  [AttachmentDto, { size: ' 12 ', url: 'a' }],
  [AttachmentDto, { size: '12 kB', url: 'a' }, ['size']],
  [AttachmentV2Dto, { size: 12, url: 'a', type: 'SOUND' }, ['type']],
  [CategoryCreateDto, { courseId: 1, translations: [{ name: ' ', language: 'ko' }] }, ['name']],
];

test('records refuse the fields that break their rules', () => {
  for (const [type, arrived, refused = []] of cases) {
    const fields = check(type, arrived).broken.map((message) => message.split(' ')[0]);
    assert.deepEqual([...new Set(fields)], refused, `${type.name} ${JSON.stringify(arrived)}`);
  }
});
