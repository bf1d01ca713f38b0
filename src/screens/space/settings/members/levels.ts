import type { TextKey } from '../../../../i18n';
import type { RoleResponseDto } from '../../../../wire/records/roles';
import type { MemberResponseDto } from '../../../../wire/records/spaceMembers';
import { Permission } from '../../../../wire/spaces';

/** What a member may do. An owner holds a role of the administrators. */
export type Level = 'owner' | 'admin' | 'participant';

export const levelNames = {
  owner: 'Word_Owner',
  admin: 'Word_Admin',
  participant: 'Word_Participant',
} as const satisfies Record<Level, TextKey>;

export function levelOf({ isOwner, role }: Pick<MemberResponseDto, 'isOwner' | 'role'>): Level {
  if (isOwner) return 'owner';
  return role.permission === Permission.Admin ? 'admin' : 'participant';
}

export const permissionOf = (level: Level) => (level === 'participant' ? Permission.Participant : Permission.Admin);

/** A level, and a role of that level. */
export interface Standing {
  level: Level;
  role: RoleResponseDto;
}
