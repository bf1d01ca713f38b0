import assert from 'node:assert/strict';
import { beforeEach, test } from 'node:test';

import { createState } from '../demo/createState';
import type { Space, State } from '../state';
import { participation } from './members';
import { behindCode, changeMember, invite, join, leave, memberByEmail } from './membership';

let state: State;
let space: Space;
beforeEach(() => {
  state = createState(new Date('2027-03-01T09:00:00Z'));
  [space] = state.spaces as [Space];
});

const person = (id: number) => state.accounts.find((account) => account.id === id)!;
const [TEACHER, STUDENT] = [11, 12];

test('an address that is invited again has one invitation, members and blocked people get none', () => {
  const again = (email: string, roleId = STUDENT) => invite(state, space, [{ email, roleId }]).length;
  assert.equal(again('someone@example.com'), 1);
  assert.equal(again('Someone@example.com', TEACHER), 1);
  const invitations = space.members.filter(({ email }) => email.toLowerCase() === 'someone@example.com');
  assert.deepEqual(
    invitations.map(({ roleId, status }) => [roleId, status]),
    [[TEACHER, 'WAITING']],
  );

  assert.equal(again('member@example.com'), 0);
  changeMember(space, memberByEmail(space, 'member@example.com')!, { status: 'BANNED' });
  assert.equal(again('member@example.com'), 0);
  assert.throws(() => join(state, space, person(2), STUDENT), { status: 403 });
});

test('whoever joins belongs to the organisation too', () => {
  const institute = state.institutes.find(({ id }) => id === space.instituteId)!;
  join(state, space, person(3), STUDENT);
  assert(participation(space, person(3)));
  assert.equal(institute.members.filter(({ userId }) => userId === 3).length, 1);
});

test('a space keeps an owner', () => {
  const owner = memberByEmail(space, 'admin@example.com')!;
  assert.throws(() => leave(space, person(1)), { message: 'Last owner cannot leave course.' });
  assert.throws(() => changeMember(space, owner, { status: 'BANNED' }), { status: 403 });
  assert.throws(() => changeMember(space, owner, { isOwner: false }), {
    message: 'Cannot change last owner to be not owner ',
  });
  changeMember(space, memberByEmail(space, 'member@example.com')!, { isOwner: true, roleId: TEACHER });
  leave(space, person(1));
  assert.equal(participation(space, person(1)), undefined);
});

test('an entry code opens its space in any case of its letters, unless it is switched off', () => {
  assert.deepEqual(behindCode(state, 'learn1'), { space, permission: 'PARTICIPANT' });
  space.entryCodes.forEach((code) => (code.isActive = false));
  assert.throws(() => behindCode(state, 'learn1'), { status: 400 });
});
