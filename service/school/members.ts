import type { Language } from '../../src/wire/accounts';
import { NoPermission } from '../../src/wire/errorCodes';
import { InstituteExceptionCode, SpaceExceptionCode } from '../../src/wire/exceptionCodes';
import type { InstituteMemberRoleType } from '../../src/wire/organisations';
import { refuse, withId } from '../refusal';
import { newId, type Account, type Institute, type Space, type SpaceMember, type State } from '../state';

/** What a text says in the given language, or in the first that it has. */
export const inLanguage = <T extends { language: string }>(translations: T[], language: Language) =>
  translations.find((translation) => translation.language === language) ?? translations[0]!;

export const spaceOf = (state: State, id: number) => withId(state.spaces, id, SpaceExceptionCode.NotFound);

export const instituteOf = (state: State, id: number) => withId(state.institutes, id, InstituteExceptionCode.NotFound);

export const participation = (space: Space, { id }: Account) =>
  space.members.find(({ userId, status }) => userId === id && status === 'PARTICIPATING');

/** The part that a person plays in a space; outsiders are refused. */
export const memberOf = (space: Space, me: Account): SpaceMember =>
  participation(space, me) ?? refuse(403, NoPermission);

export const roleOf = (space: Space, { roleId }: SpaceMember) => space.roles.find(({ id }) => id === roleId)!;

export const isCourseAdmin = (space: Space, me: Account) => {
  const member = participation(space, me);
  return member !== undefined && roleOf(space, member).permission === 'ADMIN';
};

export const adminsOf = ({ members }: Institute) =>
  members.filter(({ roleType }) => roleType === 'OWNER' || roleType === 'ADMIN');

export const isInstituteAdmin = (institute: Institute, { id }: Account) =>
  adminsOf(institute).some(({ userId }) => userId === id);

/** First and last name, in the order of their language. */
export const fullName = ({ firstName, lastName }: { firstName: string; lastName: string }) =>
  /[가-힣]/.test(firstName) ? lastName + firstName : `${firstName} ${lastName}`;

/** The profile that a person has in the organisation of a space. */
export const profileIn = (state: State, { instituteId }: Space, userId: number | undefined) =>
  instituteOf(state, instituteId).members.find((member) => member.userId === userId);

export const nameIn = (state: State, space: Space, userId: number) =>
  profileIn(state, space, userId)?.displayName ?? '';

/** Administrators of a space are its own and those of its organisation. */
export const isAdmin = (state: State, space: Space, me: Account) =>
  isCourseAdmin(space, me) || isInstituteAdmin(instituteOf(state, space.instituteId), me);

/** A space that this person administrates. */
export function administrated(state: State, spaceId: number, me: Account): Space {
  const space = spaceOf(state, spaceId);
  return isAdmin(state, space, me) ? space : refuse(403, NoPermission);
}

/** Whoever joins a space belongs to its organisation from then on. */
export function joinInstitute(
  state: State,
  institute: Institute,
  { id: userId, profile }: Account,
  roleType: InstituteMemberRoleType = 'PARTICIPANT',
) {
  if (institute.members.some((member) => member.userId === userId)) return;
  const displayName = profile ? fullName(profile) : '';
  const pictureUrl = profile?.pictureUrl ?? '0';
  institute.members.push({ id: newId(state), userId, roleType, displayName, pictureUrl, message: '' });
}
