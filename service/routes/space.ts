import type { PremiumHistoryItem } from '../../src/wire/records/premiumHistory';
import { CourseInvitationBatchUpdateDto } from '../../src/wire/records/spaceInvitations';
import { PremiumHistoryCreateDto } from '../../src/wire/records/userBodies';
import { done, pick } from '../answers';
import { found } from '../refusal';
import { routes } from '../route';
import { inLanguage, instituteOf, memberOf, spaceOf } from '../school/members';
import { join } from '../school/membership';
import { forgetInvitation } from '../school/notices';
import { type Account, newId, type Space, type SpaceMember, type State } from '../state';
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
    join(state, joined, me, member.roleId);
    forgetInvitation(state, joined, me);
  },

  'POST /v4/spaces/:id/invitation/decline': ({ state, me, ids }) => {
    const { space: declined, member } = invitationTo(state, me, ids.id);
    declined.members = declined.members.filter((other) => other !== member);
    forgetInvitation(state, declined, me);
  },

  'GET /users/premium-history': ({ state, me }): PremiumHistoryItem[] =>
    state.premiumCodes
      .filter(({ userId }) => userId === me.id)
      .map(({ id, instituteId, code }) => {
        const institute = instituteOf(state, instituteId);
        return {
          ...pick(institute, 'translations', 'logoUrl', 'isExpired'),
          id,
          instituteId,
          code,
          name: inLanguage(institute.translations, me.language).name,
          isCodeActive: institute.isCodeActive,
        };
      }),
  'POST /users/premium-history': ({ state, me, body }) => {
    const entered = { userId: me.id, ...pick(body(PremiumHistoryCreateDto), 'instituteId', 'code') };
    const others = state.premiumCodes.filter(
      ({ userId, instituteId }) => userId !== me.id || instituteId !== entered.instituteId,
    );
    state.premiumCodes = [...others, { id: newId(state), ...entered }];
  },
  'DELETE /users/premium-history/:id': ({ state, me, ids }) => {
    state.premiumCodes = state.premiumCodes.filter(({ id, userId }) => id !== ids.id || userId !== me.id);
  },
});
