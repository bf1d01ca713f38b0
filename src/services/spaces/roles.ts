import type { RoleDto } from '../../wire/records/roles';
import { Permission } from '../../wire/spaces';
import { getNameFromTranslation } from '../text/names';
import type { Space } from './names';

export const getRoleNameByLanguage = (role: Pick<RoleDto, 'translations'>, language: string) =>
  getNameFromTranslation(role.translations, language);

const rolesWith =
  (permission: Permission) =>
  ({ roles = [] }: Space) =>
    roles.filter((role) => role.permission === permission);
export const getAdminCourseRoles = rolesWith(Permission.Admin);
export const getParticipantsCourseRoles = rolesWith(Permission.Participant);

export function getCourseRoleNames(space: Space, ofAdmins: boolean, language: string) {
  const roles = ofAdmins ? getAdminCourseRoles(space) : getParticipantsCourseRoles(space);
  return roles.map((role) => getRoleNameByLanguage(role, language));
}

export const getRoleData = (space: Space, roleId: number) => space.roles?.find((role) => role.id === roleId);

export const getCourseRoleIdByName = (space: Space, name: string, language: string) =>
  space.roles?.find((role) => getRoleNameByLanguage(role, language) === name)?.id;

const holds = (members: { userId: number }[] | undefined, userId: number) =>
  Boolean(members?.some((member) => member.userId === userId));

/** An organisation's administrators own and administer all its spaces. */
export const isInstituteAdmin = (space: Space, userId: number) => holds(space.instituteAdmins, userId);
export const isOwner = (space: Space, userId: number) =>
  isInstituteAdmin(space, userId) || holds(space.courseOwnerList, userId);
export const isAdmin = (space: Space, userId: number) =>
  isInstituteAdmin(space, userId) || holds(space.courseAdminList, userId);
