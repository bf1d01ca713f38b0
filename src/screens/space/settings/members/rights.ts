import type { MemberResponseDto } from '../../../../wire/records/spaceMembers';
import { Permission } from '../../../../wire/spaces';
import type { Level } from './levels';

/** Owners change everybody. An administrator is out of the reach of the others, and so is an owner. */
const isInReach = (viewer: Level, { role }: Pick<MemberResponseDto, 'role'>) =>
  viewer === 'owner' || (viewer === 'admin' && role.permission !== Permission.Admin);

export const mayRemove = isInReach;

export const mayChangeLevel = (viewer: Level, member: Pick<MemberResponseDto, 'role'>, isViewer: boolean) =>
  isInReach(viewer, member) || (isViewer && viewer === 'admin');
