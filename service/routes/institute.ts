/*
 * Answers requests about institutes: the caller's memberships and profile, the spaces and posts
 * inside, activity counts, a news feed, joining and the preset. Posts know their space but not
 * their institute, so postsIn bridges the two for both the counts and the feed. Lists of spaces
 * and news are narrowed by participation, so the caller sees those of spaces they take part in.
 */
import { InstituteMemberUpdateBySelfDto } from '../../src/wire/records/instituteMembers';
import { InstitutePresetQueryDto } from '../../src/wire/records/instituteQueries';
import type { InstituteActivitiesDto, InstitutePresetDto } from '../../src/wire/records/institutes';
import { CursorDto } from '../../src/wire/records/pagination';
import { done, pick } from '../answers';
import { baseCategories, baseRoles } from '../demo/preset';
import { found } from '../refusal';
import { routes } from '../route';
import { inLanguage, instituteOf, joinInstitute, participation, spaceOf } from '../school/members';
import { pageOf } from '../school/postList';
import { instituteByCode } from '../school/spaces';
import type { Reaction, State } from '../state';
import { postRecord } from '../views/posts';
import { instituteSummary, spaceSummary } from '../views/spaces';

/**
 * The ids are gathered into a Set first, so that each post needs one quick lookup instead of a
 * search through the spaces.
 */
const postsIn = (state: State, instituteId: number) => {
  const spaces = new Set(state.spaces.filter((space) => space.instituteId === instituteId).map(({ id }) => id));
  return state.posts.filter(({ spaceId }) => spaces.has(spaceId));
};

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
    // The result is a list, empty when the caller is no member. As name comes after the spread,
    // the institute's name in the caller's language replaces any name in the profile.
    return one.members.filter(({ userId }) => userId === me.id).map((profile) => ({ ...profile, name }));
  },

  'PATCH /v4/institutes/:id/visit': ({ state, ids }) => void instituteOf(state, ids.id),

  'PATCH /institutes/:profileId/members/profile': ({ state, me, ids, body }) => {
    // Both ids must match, so naming somebody else's profile ends in the same refusal as an
    // unknown one.
    const profile = state.institutes
      .flatMap(({ members }) => members)
      .find(({ id, userId }) => id === ids.profileId && userId === me.id);
    // The fields are written straight into the stored profile; those missing from the body keep
    // their values.
    Object.assign(found(profile, 'institute/MEMBER_NOT_FOUND'), body(InstituteMemberUpdateBySelfDto));
  },

  'GET /v4/institutes/:id/activities': ({ state, me, ids }): InstituteActivitiesDto => {
    const posts = postsIn(state, ids.id);
    const mine = posts.filter(({ authorId }) => authorId === me.id);
    // Comments are counted on anybody's posts in the institute, while the reactions below are
    // counted on the caller's own posts.
    const myChats = posts.flatMap(({ chats }) => chats.filter(({ authorId }) => authorId === me.id));
    // Sums one kind of reaction over the caller's posts: two posts with 3 and 1 claps give 4, and
    // no posts give 0.
    const received = (kind: Reaction) => mine.reduce((count, { reactions }) => count + reactions[kind].size, 0);
    return {
      postCount: mine.length,
      chatCount: myChats.length,
      likeCount: myChats.reduce((count, { likes }) => count + likes.length, 0),
      clapCount: received('clap'),
      curiousCount: received('curious'),
      interestCount: received('interest'),
    };
  },

  'GET /v4/institutes/:id/posts/newsfeeds': ({ state, me, ids, query }) => {
    const { cursor, limit } = query(CursorDto);
    // The filters return new arrays, so reversing in place does not disturb the order of
    // state.posts.
    const news = postsIn(state, ids.id)
      .filter((post) => participation(spaceOf(state, post.spaceId), me))
      .reverse();
    // The creation time in milliseconds is the key that the cursor is compared by, so it has to
    // run in step with the order of the list.
    const { list, meta } = pageOf(news, ({ createdAt }) => createdAt.getTime(), { cursor, limit });
    return done({
      list: list.map((post) => ({
        post: postRecord(state, post, me),
        course: pick(spaceSummary(state, spaceOf(state, post.spaceId), me), 'id', 'name', 'logoUrl'),
      })),
      meta,
    });
  },

  'POST /v4/institutes/:id/members': ({ state, me, ids }) => joinInstitute(state, instituteOf(state, ids.id), me),

  'GET /institutes/preset': ({ state, me, query }): InstitutePresetDto => {
    const { code, alias } = query(InstitutePresetQueryDto);
    // An alias counts only if the caller is a member of that institute; otherwise known stays
    // undefined.
    const known = state.institutes.find(
      (one) => one.alias === alias && one.members.some(({ userId }) => userId === me.id),
    );
    // A given code wins even if the alias matches. The alias decides when there is no code, and if
    // neither helps, the lookup by code is still made.
    const { id, premiumCode } = code === undefined && known ? known : instituteByCode(state, code ?? '');
    return { id, premiumCode, baseRoles, baseCategories };
  },
});
