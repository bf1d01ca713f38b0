import assert from 'node:assert/strict';
import { test } from 'node:test';

import type { PostResponseCommon } from '../../../wire/records/posts';
import { postChips } from './chips';

test('the chips of a post tell its kind, its number and each tag once', () => {
  const tag = (id: number) => ({ id, courseId: 1, categoryIndex: id, translations: [] });
  const note = {
    type: 'Note',
    index: 12,
    tags: [tag(7), tag(8), tag(7)],
    pinnedAt: null,
    isTop: false,
  } as unknown as PostResponseCommon;
  const of = (post: Partial<PostResponseCommon>) =>
    postChips({ ...note, ...post }).map((chip) => {
      if (typeof chip === 'string') return chip;
      return 'id' in chip ? `#${chip.id}` : chip.indexNumber;
    });
  const pinned = { pinnedAt: '2026-03-02', isTop: true } as const;
  assert.deepEqual(of({}), [12, '#7', '#8']);
  assert.deepEqual(of({ ...pinned, type: 'Question' }), ['pinned', 'notResolveQuestion', 12, 'isTop', '#7', '#8']);
  assert.deepEqual(of({ type: 'Question', isResolved: true, tags: [] }), ['resolveQuestion', 12]);
  assert.deepEqual(of({ type: 'Feedback', isAnonymousFeedback: true, index: 0 }), ['anonymousFeedback', '#7', '#8']);
});
