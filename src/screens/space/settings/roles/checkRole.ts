import type { TextKey } from '../../../../i18n';
import { PolicyValue } from '../../../../wire/limits';
import type { RoleResponseDto } from '../../../../wire/records/roles';
import { Permission } from '../../../../wire/spaces';

export interface RoleDraft {
  /** In the main language of the space, and in the other one where it has two. */
  names: string[];
  permission?: Permission;
}

/** What is still wrong with a new role. */
export function checkRole({ names, permission }: RoleDraft, roles: readonly RoleResponseDto[]): TextKey | undefined {
  const isForAdmins = permission === Permission.Admin;
  const others = roles.filter((role) => role.permission === (permission ?? Permission.Participant));
  if (others.length >= PolicyValue.ROLE_MAX_SIZE)
    return isForAdmins ? 'F010_toastAlert_roleNumber_admin' : 'F010_toastAlert_roleNumber_participant';
  if (!names[0]?.trim()) return 'roleFree_toast_roleName';
  if (!permission) return 'roleFree_placeholder_authority';
  if (names.some((name) => name.length > PolicyValue.ROLE_NAME_MAX_LENGTH)) return 'roleFree_toast_roleName_length';
  if (names.includes('')) return 'roleFree_toast_language';
  const taken = others.flatMap(({ translations }) => translations.map(({ name }) => name));
  return names.some((name) => taken.includes(name)) ? 'freeRole_toast_roleAlreadyExist' : undefined;
}
