/*
 * Manages who belongs to a space: listing and changing members, leaving, inviting by email, and
 * entering with a code. Most handlers begin with administrated, which yields the space to work on;
 * entering starts from behindCode instead, which yields both the space and the permission that the
 * code grants. An invited person is kept in the same members array as the others, with the status
 * WAITING.
 */
import { SearchByEmailResult } from '../../src/wire/accounts';
import { CourseEnterDto, EntryCodeUpdateDto } from '../../src/wire/records/entryCodes';
import { CourseInviteCheckDto, CourseInviteDto } from '../../src/wire/records/spaceInvitations';
import { CourseToUserUpdateDto, CourseUserQueryDto } from '../../src/wire/records/spaceMembers';
import { VerificationSearchEmailQueryDto } from '../../src/wire/records/users';
import type { Permission } from '../../src/wire/spaces';
import { pick } from '../answers';
import { found } from '../refusal';
import { routes } from '../route';
import { administrated, fullName, memberOf, participation, roleOf, spaceOf } from '../school/members';
import {
  behindCode,
  changeMember,
  hindrance,
  invite,
  join,
  leave,
  memberByEmail,
  membersOf,
} from '../school/membership';
import { tellOfInvitation } from '../school/notices';
import { newCode } from '../state';
import { memberRecord, spaceDetail, spaceBehindCode } from '../views/spaces';

/** The members of a space, invitations into it and the codes that open it. */
export const courseMembers = routes({
  'GET /v3/courses/:id/members': ({ state, me, ids, query }) => {
    const space = spaceOf(state, ids.id);
    memberOf(space, me);
    const { permission, status, skip = 0, take = 100 } = query(CourseUserQueryDto);
    // Any member may list the participants, but asking for another status takes an administrator.
    // Leaving the status out passes undefined on to membersOf.
    if (status && status !== 'PARTICIPATING') administrated(state, ids.id, me);
    const members = membersOf(space, permission, status);
    // Both values are turned into numbers before the addition, since adding texts would join them:
    // "20" and "10" would give "2010" instead of 30. The totalCount below is taken before this
    // cut.
    const page = members.slice(Number(skip), Number(skip) + Number(take));
    return { members: page.map((member) => memberRecord(state, space, member)), totalCount: members.length };
  },
  'PATCH /courses/:id/member/:userId': ({ state, me, ids, body }) => {
    const space = administrated(state, ids.id, me);
    const member = space.members.find(({ userId }) => userId === ids.userId);
    changeMember(space, found(member, 'spaceUser/NOT_FOUND'), body(CourseToUserUpdateDto));
  },
  'POST /courses/:id/leave': ({ state, me, ids }) => leave(spaceOf(state, ids.id), me),

  'GET /users/search-by-email': ({ state, me, query }) => {
    const { email, courseId } = query(VerificationSearchEmailQueryDto);
    administrated(state, courseId, me);
    // Case is ignored on both sides. An account without an email gives undefined here and so never
    // matches.
    const account = state.accounts.find((one) => one.email?.toLowerCase() === email.toLowerCase());
    // An unknown address is an ordinary answer, not a refusal, and repeats the address as it was
    // asked.
    if (!account) return { email, profile: null, status: SearchByEmailResult.NoExist };
    const { profile } = account;
    return {
      userId: account.id,
      email: account.email,
      profile: profile ? { displayName: fullName(profile), pictureUrl: profile.pictureUrl } : null,
      status: SearchByEmailResult.NoEnroll,
    };
  },
  'POST /courses/:id/invitation-check': ({ state, me, ids, body }) => {
    // hindrance gives the code of whatever stands in the way, so an empty result means that the
    // person can be invited.
    const code = hindrance(administrated(state, ids.id, me), body(CourseInviteCheckDto).email);
    return { isAbleToBeInvited: !code, code };
  },
  'POST /courses/:id/invitation': ({ state, me, now, ids, bodyList }) => {
    const space = administrated(state, ids.id, me);
    // The whole list is invited before the first notice goes out, so if invite throws, nobody has
    // been told.
    const all = invite(state, space, bodyList(CourseInviteDto));
    for (const invited of all) tellOfInvitation(state, space, invited, me.id, now);
    return all.map((invited) => ({
      ...pick(invited, 'id', 'email'),
      role: roleOf(space, invited),
      inviterId: me.id,
    }));
  },
  'DELETE /courses/:id/invitation/:email': ({ state, me, ids, path }) => {
    const space = administrated(state, ids.id, me);
    const invited = memberByEmail(space, path.email);
    // The status check limits this to open invitations: a member found by the address who has any
    // other status stays in the space.
    space.members = space.members.filter((member) => member !== invited || member.status !== 'WAITING');
  },

  'GET /courses/:id/code': ({ state, me, ids }) => administrated(state, ids.id, me).entryCodes,
  'PATCH /courses/:id/entry-code': ({ state, me, ids, body }) => {
    const { permission, isActive } = body(EntryCodeUpdateDto);
    for (const code of administrated(state, ids.id, me).entryCodes)
      if (code.permission === permission) code.isActive = isActive;
  },
  'PATCH /courses/:id/entry-code/:permission': ({ state, me, ids, path }) => {
    const { entryCodes } = administrated(state, ids.id, me);
    // The cast checks nothing at run time; a permission that has no entry simply finds none and
    // ends in found.
    const entry = found(
      entryCodes.find(({ permission }) => permission === (path.permission as Permission)),
      'entry-code/NOT_FOUND',
    );
    // The new code overwrites the old one in place, while the entry keeps its permission and its
    // isActive flag.
    entry.code = newCode(state);
    return entry.code;
  },
  'GET /courses/v3/entry-code/:code': ({ state, me, path }) => {
    const { space, permission } = behindCode(state, path.code);
    return { course: spaceBehindCode(state, space, me), permission };
  },
  'POST /v3/courses/member': ({ state, me, body }) => {
    const { entryCode, roleId } = body(CourseEnterDto);
    const { space, permission } = behindCode(state, entryCode);
    // The role must match the permission behind the code as well as the id. Otherwise a code for
    // one level could be used to enter with a role of another.
    const role = space.roles.find((one) => one.id === roleId && one.permission === permission);
    // Somebody who already takes part skips both the join and the role check, so repeating the
    // request just returns the space.
    if (!participation(space, me)) join(state, space, me, found(role, 'role/NOT_FOUND').id);
    return spaceDetail(state, space, me);
  },
});
