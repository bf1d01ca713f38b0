import assert from 'node:assert/strict';
import { test } from 'node:test';

import type { MemberResponseDto } from '../../../../wire/records/spaceMembers';
import type { Permission } from '../../../../wire/spaces';
import type { Level } from './levels';
import { withMember, withoutMember, withPage, type MemberLists } from './memberLists';
import { mayChangeLevel, mayRemove } from './rights';

const member = (email: string, permission: Permission): MemberResponseDto => ({
  email,
  role: { id: 1, permission, translations: [] },
  isOwner: false,
  status: 'PARTICIPATING',
  isDeletedUser: false,
  isInactiveUser: false,
});
const [ada, ben] = [member('ada', 'ADMIN'), member('ben', 'PARTICIPANT')];

test('whom somebody may change depends on both, and nobody removes an equal', () => {
  const cases: [viewer: Level, changes: string, removes: string][] = [
    ['owner', 'self ada ben', 'ada ben'],
    ['admin', 'self ben', 'ben'],
    ['participant', '', ''],
  ];
  for (const [viewer, changes, removes] of cases) {
    const self = viewer === 'participant' ? ben : ada;
    const changed = [
      mayChangeLevel(viewer, self, true) && 'self',
      mayChangeLevel(viewer, ada, false) && 'ada',
      mayChangeLevel(viewer, ben, false) && 'ben',
    ];
    assert.equal(changed.filter(Boolean).join(' '), changes);
    const removed = [ada, ben].filter((one) => mayRemove(viewer, one));
    assert.equal(removed.map(({ email }) => email).join(' '), removes);
  }
});

test('counts go with the people, also beyond the page, and the same change twice is one', () => {
  const lists: MemberLists = {
    admin: { members: [ada], totalCount: 1 },
    participant: { members: [ben], totalCount: 120 },
    pending: { members: [], totalCount: 0 },
  };
  const counts = ({ admin, participant }: MemberLists) => [admin.totalCount, participant.totalCount];
  const removed = withoutMember(withoutMember(lists, ben), ben);
  assert.deepEqual(counts(removed), [1, 119]);

  const raised = { ...ben, role: ada.role };
  const moved = withMember(withMember(lists, raised), raised);
  assert.deepEqual(counts(moved), [2, 119]);
  assert.deepEqual(moved.admin.members, [ada, raised]);
});

test('a page adds whom nobody has seen yet, and people are counted where the service does not', () => {
  const first = { members: [ada], totalCount: 3 };
  assert.deepEqual(withPage(first, { members: [ada, ben], totalCount: 3 }), { members: [ada, ben], totalCount: 3 });
  assert.equal(withPage(first, { members: [ben], totalCount: 0 }).totalCount, 2);
  const [cho, dan] = [3, 4].map((userId) => ({ ...member('', 'PARTICIPANT'), userId }));
  const both = withPage({ members: [cho!], totalCount: 2 }, { members: [dan!], totalCount: 2 });
  assert.deepEqual(both.members, [cho, dan], 'an account may have no address');
});
