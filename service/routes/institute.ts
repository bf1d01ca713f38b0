import { InstituteMemberUpdateBySelfDto } from '../../src/wire/records/instituteMembers';
import { found } from '../refusal';
import { routes } from '../route';
import { inLanguage, instituteOf, participation } from '../school/members';
import { instituteSummary, spaceSummary } from '../views/spaces';

export const institute = routes({
  'GET /v4/institutes/summary': ({ state, me }) =>
    state.institutes
      .filter(({ members }) => members.some(({ userId }) => userId === me.id))
      .map((one) => instituteSummary(state, one, me)),

  'GET /v4/institutes/:id/spaces': ({ state, me, ids }) =>
    state.spaces
      .filter((space) => space.instituteId === ids.id && participation(space, me))
      .map((space) => spaceSummary(state, space, me)),

  'GET /v4/institutes': ({ state, me, asked }) => {
    const one = found(
      state.institutes.find(({ alias }) => alias === asked('alias')),
      'institute/NOT_FOUND',
    );
    const { name } = inLanguage(one.translations, me.language);
    return one.members.filter(({ userId }) => userId === me.id).map((profile) => ({ ...profile, name }));
  },

  'PATCH /v4/institutes/:id/visit': ({ state, ids }) => void instituteOf(state, ids.id),

  'PATCH /institutes/:profileId/members/profile': ({ state, me, ids, body }) => {
    const profile = state.institutes
      .flatMap(({ members }) => members)
      .find(({ id, userId }) => id === ids.profileId && userId === me.id);
    Object.assign(found(profile, 'institute/MEMBER_NOT_FOUND'), body(InstituteMemberUpdateBySelfDto));
  },
});
