import { TooManyUserInvitation } from '../../src/wire/errorCodes';
import { EntryCodeExceptionCode } from '../../src/wire/exceptionCodes';
import { PolicyValue } from '../../src/wire/limits';
import type { CourseInviteDto } from '../../src/wire/records/spaceInvitations';
import type { CourseToUserUpdateDto } from '../../src/wire/records/spaceMembers';
import type { Permission } from '../../src/wire/spaces';
import { refuse, withId } from '../refusal';
import { type Account, newId, type Space, type SpaceMember, type State } from '../state';
import { instituteOf, joinInstitute, memberOf, roleOf } from './members';

// How people come into a space, what becomes of them there, and how they leave.

const sameAddress = (one: string, other = '') => one.toLowerCase() === other.toLowerCase();

export const memberByEmail = ({ members }: Space, email: string) =>
  members.find((member) => sameAddress(member.email, email));

/** Why this address can't be invited. */
export function hindrance(space: Space, email: string): string | undefined {
  const status = memberByEmail(space, email)?.status;
  if (status === 'PARTICIPATING') return 'invitation/already-participating-member';
  return status === 'BANNED' ? 'invitation/blocked-member' : undefined;
}

/** Invites those who can be invited; a second invitation replaces the first. */
export function invite(state: State, space: Space, invitations: CourseInviteDto[]): SpaceMember[] {
  if (invitations.length > PolicyValue.SPACE_INVITATION_MAX_SIZE) refuse(400, TooManyUserInvitation);
  return invitations.flatMap(({ roleId, userId, email }) => {
    const account = state.accounts.find((one) => one.id === userId || sameAddress(one.email ?? '', email));
    const address = email ?? account?.email;
    if (!address || hindrance(space, address)) return [];
    space.members = space.members.filter((member) => !sameAddress(member.email, address));
    const invited: SpaceMember = {
      id: newId(state),
      userId: account?.id,
      email: address,
      roleId: withId(space.roles, roleId, 'role/NOT_FOUND').id,
      isOwner: false,
      status: 'WAITING',
      hasSeenInvitation: false,
    };
    space.members.push(invited);
    return [invited];
  });
}

/** Makes somebody a participating member, whether they were invited, have left before or are new. */
export function join(state: State, space: Space, me: Account, roleId: number, more?: Partial<SpaceMember>) {
  const old = space.members.find(
    (member) => member.userId === me.id || (me.email && sameAddress(member.email, me.email)),
  );
  if (old?.status === 'BANNED') refuse(403, { code: 'invitation/blocked-member', message: 'You are blocked' });
  space.members = space.members.filter((member) => member !== old);
  space.members.push({
    id: old?.id ?? newId(state),
    userId: me.id,
    email: me.email ?? '',
    roleId,
    isOwner: false,
    status: 'PARTICIPATING',
    hasSeenInvitation: true,
    ...more,
  });
  joinInstitute(state, instituteOf(state, space.instituteId), me);
}

/** The space that an entry code opens, whatever its letters' case. */
export function behindCode(state: State, code: string): { space: Space; permission: Permission } {
  const wanted = code.toUpperCase();
  for (const space of state.spaces) {
    const entry = space.entryCodes.find((one) => one.code === wanted);
    if (entry?.isActive) return { space, permission: entry.permission };
    if (entry) refuse(400, { errCode: EntryCodeExceptionCode.Inactivated, message: 'The code is switched off' });
  }
  return refuse(404, { errCode: EntryCodeExceptionCode.NotFound, message: 'No such code' });
}

const isLastOwner = ({ members }: Space, member: SpaceMember) =>
  member.isOwner && !members.some((other) => other !== member && other.isOwner && other.status === 'PARTICIPATING');

/** Changes a member's role or standing; a space always keeps an owner. */
export function changeMember(space: Space, member: SpaceMember, change: CourseToUserUpdateDto) {
  const { status, roleId, isOwner } = change;
  if (status && status !== 'PARTICIPATING' && isLastOwner(space, member))
    refuse(403, { code: 'member/last-owner', message: 'The last owner stays' });
  if (isOwner === false && isLastOwner(space, member))
    refuse(400, { message: 'Cannot change last owner to be not owner ' });
  if (status) Object.assign(member, { status, isOwner: false });
  if (roleId && space.roles.some(({ id }) => id === roleId)) member.roleId = roleId;
  if (isOwner !== undefined) member.isOwner = isOwner;
}

export function leave(space: Space, me: Account) {
  const member = memberOf(space, me);
  if (isLastOwner(space, member)) refuse(400, { message: 'Last owner cannot leave course.' });
  Object.assign(member, { status: 'LEFT', isOwner: false });
}

/** Of one permission or one standing; invitations are for the eyes of administrators. */
export const membersOf = (space: Space, permission?: string, status = 'PARTICIPATING') =>
  space.members.filter(
    (member) => member.status === status && (!permission || roleOf(space, member).permission === permission),
  );
