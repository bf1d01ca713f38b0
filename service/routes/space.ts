import { CourseInvitationBatchUpdateDto } from '../../src/wire/records/spaceInvitations';
import { done } from '../answers';
import { found } from '../refusal';
import { routes } from '../route';
import { instituteOf, joinInstitute, memberOf, spaceOf } from '../school/members';
import type { Account, Space, SpaceMember, State } from '../state';
import { invitationRecord, spaceDetail } from '../views/spaces';

const invitationsOf = (state: State, { id, email }: Account) =>
  state.spaces.flatMap((space) =>
    space.members
      .filter((member) => member.status === 'WAITING' && (member.userId === id || member.email === email))
      .map((member) => ({ space, member })),
  );

const invitationTo = (state: State, me: Account, spaceId: number): { space: Space; member: SpaceMember } =>
  found(
    invitationsOf(state, me).find(({ space }) => space.id === spaceId),
    'invitation/NOT_FOUND',
  );

export const space = routes({
  'GET /spaces/:id': ({ state, me, ids }) => spaceDetail(state, spaceOf(state, ids.id), me),
  'GET /spaces/:id/shortcuts': ({ state, me, ids }) => {
    const one = spaceOf(state, ids.id);
    memberOf(one, me);
    return done(one.shortcuts);
  },

  'GET /v4/spaces/invitation': ({ state, me }) =>
    invitationsOf(state, me).map((invitation) => invitationRecord(state, invitation.space, invitation.member, me)),

  'PATCH /v4/spaces/invitations/check-time': ({ state, me, body }) => {
    const { ids = [] } = body(CourseInvitationBatchUpdateDto);
    for (const { member } of invitationsOf(state, me)) if (ids.includes(member.id)) member.hasSeenInvitation = true;
  },

  'POST /v4/spaces/:id/invitation/accept': ({ state, me, ids }) => {
    const { space: joined, member } = invitationTo(state, me, ids.id);
    Object.assign(member, { userId: me.id, status: 'PARTICIPATING' });
    joinInstitute(state, instituteOf(state, joined.instituteId), me);
  },

  'POST /v4/spaces/:id/invitation/decline': ({ state, me, ids }) => {
    const { space: declined, member } = invitationTo(state, me, ids.id);
    declined.members = declined.members.filter((other) => other !== member);
  },
});
