/*
 * Creates, changes and deletes spaces, records visits, links members to the meeting service and
 * manages the roles of a space. Updates and role changes work on the space that administrated
 * returns, whereas deleting a space asks for an owner. Linking takes two requests: the authorize
 * route redirects at once, and the oauth route reads the member and the space from the state value
 * and sets hostSince. Removing the integration deletes that field again.
 */
import { RoleCreateDto } from '../../src/wire/records/roles';
import { CourseUpdateDto, FreeCourseCreateDto, PremiumCourseCreateDto } from '../../src/wire/records/spaceBodies';
import { appPage } from '../appPage';
import { refuse } from '../refusal';
import { routes } from '../route';
import { administrated, memberOf, spaceOf } from '../school/members';
import { createFreeSpace, createPremiumSpace, updateSpace } from '../school/spaces';
import { newId } from '../state';
import { spaceDetail, zoomHosts } from '../views/spaces';

/** Spaces: "course" is the service's word for them. */
export const course = routes({
  'POST /v3/courses': ({ state, me, body }) =>
    spaceDetail(state, createFreeSpace(state, me, body(FreeCourseCreateDto)), me),
  'POST /v3/courses/premium': ({ state, me, body }) =>
    spaceDetail(state, createPremiumSpace(state, me, body(PremiumCourseCreateDto)), me),
  'PATCH /v3/courses/:id': ({ state, me, ids, body }) => {
    const space = administrated(state, ids.id, me);
    updateSpace(space, body(CourseUpdateDto));
    return spaceDetail(state, space, me);
  },
  'DELETE /courses/:id': ({ state, me, ids }) => {
    const space = spaceOf(state, ids.id);
    // The deletion below relies on refuse ending the request, as nothing else stops a member who
    // is not an owner.
    if (!memberOf(space, me).isOwner) refuse(403, { message: 'Only an owner deletes a space' });
    state.spaces = state.spaces.filter((other) => other !== space);
    // Posts are kept apart from spaces and point to them by spaceId, so they have to be removed
    // along with the space.
    state.posts = state.posts.filter(({ spaceId }) => spaceId !== space.id);
  },
  'PATCH /courses/:id/visit': ({ state, me, now, ids }) => {
    memberOf(spaceOf(state, ids.id), me).visitedAt = now;
  },

  'GET /courses/:id/integrations': ({ state, me, ids }) => zoomHosts(state, spaceOf(state, ids.id), me),
  'DELETE /courses/:id/integrations': ({ state, me, ids }) => {
    delete memberOf(spaceOf(state, ids.id), me).hostSince;
  },

  /** The meeting service asks its user nothing and sends them back at once. */
  'GET /zoom/authorize': ({ asked }) => Response.redirect(asked('redirect_uri') ?? ''),
  'GET /zoom/v2/oauth': ({ state, now, asked }) => {
    // The state value holds the account id and the space id: "12,3" gives 12 and 3. If it is
    // absent, the split yields one empty text, so userId becomes 0 and spaceId stays undefined.
    const [userId, spaceId] = (asked('state') ?? '').split(',').map(Number);
    const member = spaceOf(state, spaceId ?? 0).members.find((one) => one.userId === userId);
    if (member) member.hostSince = now;
    // The page is shown in either case and is told as "true" or "false" whether a member was
    // found.
    return appPage('zoom', { zoomOAuthSuccess: String(member !== undefined) });
  },

  'POST /roles': ({ state, me, body }) => {
    const { courseId, permission, translations } = body(RoleCreateDto);
    const { roles } = administrated(state, courseId, me);
    const ofLevel = roles.filter((role) => role.permission === permission);
    // Names must differ within one permission level, in whatever language they are given; the same
    // name may exist on another level.
    const names = new Set(ofLevel.flatMap((role) => role.translations.map(({ name }) => name)));
    if (translations.some(({ name }) => names.has(name)))
      refuse(400, { code: 'role/already-existing-name', message: 'There is a role of this name' });
    const role = { id: newId(state), courseId, permission, translations };
    roles.push(role);
    return role;
  },
  'DELETE /roles/:id': ({ state, me, ids }) => {
    const holder = state.spaces.find(({ roles }) => roles.some(({ id }) => id === ids.id));
    // A role id that no space holds leads to a lookup of space 0.
    const space = administrated(state, holder?.id ?? 0, me);
    const [role] = space.roles.filter(({ id }) => id === ids.id);
    if (space.members.some(({ roleId }) => roleId === ids.id))
      refuse(400, { code: 'role/cannot-delete-using', message: 'Members hold this role' });
    // The last role of a level stays: with two roles of one permission the first can go, and the
    // request for the other is refused.
    if (space.roles.filter(({ permission }) => permission === role?.permission).length === 1)
      refuse(400, { code: 'role/at-least-one', message: 'Each level needs a role' });
    space.roles = space.roles.filter(({ id }) => id !== ids.id);
  },
});
