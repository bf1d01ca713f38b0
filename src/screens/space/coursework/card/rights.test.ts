import assert from 'node:assert/strict';
import { test } from 'node:test';

import type { LectureType } from '../../../../wire/contents';
import { actionsOn } from './rights';

test('the menu of a content offers what role and place allow', () => {
  const first = { contentIndex: 0, count: 3 };
  const middle = { contentIndex: 1, count: 3 };
  const last = { contentIndex: 2, count: 3 };
  const cases: [who: string, LectureType, place: typeof first | undefined, actions: string][] = [
    ['member', 'NOTE', middle, 'copyLink report'],
    ['co-creator', 'QUIZ', middle, 'moveUp moveDown copyLink report'],
    ['lecturer', 'QUIZ', middle, 'switchVisibility edit copyLink delete'],
    ['lecturer co-creator', 'NOTE', first, 'edit moveDown copyLink delete'],
    ['admin', 'QUIZ', last, 'edit moveUp moveSection copyLink report delete'],
    ['admin', 'VOD', undefined, 'edit moveSection copyLink report delete'],
    ['admin lecturer', 'QUIZ', middle, 'switchVisibility edit moveUp moveDown moveSection copyLink delete'],
  ];
  for (const [who, lectureType, place, actions] of cases) {
    const space = { isAdmin: who.includes('admin'), isCocreateActive: who.includes('co-creator') };
    const found = actionsOn({ lectureType }, { isLecturer: who.includes('lecturer'), space }, place);
    assert.equal(found.join(' '), actions, who);
  }
});
