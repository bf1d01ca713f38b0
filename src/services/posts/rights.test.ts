import assert from 'node:assert/strict';
import { test } from 'node:test';

import type { MemberAuthor } from '../../wire/records/authors';
import type { PostResponseCommon } from '../../wire/records/posts';
import type { Permission } from '../../wire/spaces';
import { actionsOn } from './rights';

const me = 1;

function postBy(authorId: number, permission: Permission = 'PARTICIPANT', isWrittenByInstituteAdmin = false) {
  const author = { id: authorId, role: { permission, translations: [] } } as unknown as MemberAuthor;
  return { author, isWrittenByInstituteAdmin } as PostResponseCommon;
}

test('a menu offers what role and authorship allow', () => {
  const hidden = { author: null } as PostResponseCommon;
  const cases: [PostResponseCommon, isAdmin: boolean, isInList: boolean, actions: string][] = [
    [postBy(2), false, true, 'report'],
    [hidden, false, true, 'report'],
    [postBy(me), false, true, 'changeTag edit delete'],
    [postBy(me, 'PARTICIPANT', true), false, true, 'report changeTag edit delete'],
    [postBy(2), true, true, 'report changeTag delete'],
    [hidden, true, false, 'report changeTag delete'],
    [postBy(2, 'ADMIN'), true, true, 'report changeTag edit delete'],
    [postBy(me, 'ADMIN'), true, true, 'changeTag edit delete'],
    [postBy(me, 'ADMIN', true), true, true, 'report changeTag delete'],
    [postBy(me, 'ADMIN', true), true, false, 'changeTag delete'],
  ];
  for (const [post, isAdmin, isInList, actions] of cases)
    assert.equal(actionsOn(post, { userId: me, isAdmin, isInList }).join(' '), actions);
});
