import assert from 'node:assert/strict';
import { test } from 'node:test';

import type { LectureChatDto } from '../../../../wire/records/lectureChats';
import { hideUnnamed } from './hideUnnamed';

test('a quote names nobody who wrote unknown and has no nickname', () => {
  const author = { displayName: 'Kim' };
  const said = (id: number, isAnonymous: boolean, nickname: object | null, answeredId?: number) =>
    ({ id, isAnonymous, nickname, replyTo: answeredId && { id: answeredId, author } }) as unknown as LectureChatDto;
  const thread = [
    said(1, true, null),
    said(2, true, { en: 'Fox' }),
    said(3, false, null),
    ...[1, 2, 3].map((answered) => said(3 + answered, false, null, answered)),
  ];
  const quoted = hideUnnamed(thread).flatMap(({ replyTo }) => (replyTo ? [replyTo.author.displayName] : []));
  assert.deepEqual(quoted, ['Anonymous', 'Kim', 'Kim']);
});
