import type { CheckEntryCodeResponseDto } from '../../src/wire/records/entryCodes';
import type { InstituteSummaryItemDto } from '../../src/wire/records/institutes';
import type { CourseIntegrationsResponseDto } from '../../src/wire/records/spaceIntegrations';
import type { SpaceInvitationItem } from '../../src/wire/records/spaceInvitations';
import type { MemberResponseDto } from '../../src/wire/records/spaceMembers';
import type { SpaceDetailDto, SpaceSummaryDto } from '../../src/wire/records/spaces';
import { pick } from '../answers';
import {
  adminsOf,
  inLanguage,
  instituteOf,
  isAdmin,
  isCourseAdmin,
  memberOf,
  participation,
  profileIn,
  roleOf,
} from '../school/members';
import { membersOf } from '../school/membership';
import { noticesFor } from '../school/notices';
import type { Account, Institute, Space, SpaceMember, State } from '../state';
import { fateOf } from './authors';

/** Somebody was told something that happened in the space since they were last there. */
function hasNews(state: State, space: Space, me: Account) {
  const visitedAt = participation(space, me)?.visitedAt ?? new Date(0);
  return noticesFor(state, me).some(
    ({ spaceId, isRead, createdAt }) => spaceId === space.id && !isRead && createdAt > visitedAt,
  );
}

/** A space as the list of an organisation shows it to one person. */
export function spaceSummary(state: State, space: Space, me: Account): SpaceSummaryDto {
  const { name, representative } = inLanguage(space.translations, me.language);
  return {
    ...pick(space, 'id', 'logoUrl', 'isActive', 'isCocreateActive', 'isCourseworkActive', 'plan'),
    name,
    representative,
    isAdmin: isAdmin(state, space, me),
    isCourseAdmin: isCourseAdmin(space, me),
    isOwner: participation(space, me)?.isOwner ?? false,
    hasNotiBadge: hasNews(state, space, me),
    adminCount: membersOf(space, 'ADMIN').length,
    participantCount: membersOf(space, 'PARTICIPANT').length,
  };
}

export function instituteSummary(state: State, institute: Institute, me: Account): InstituteSummaryItemDto {
  const spaces = state.spaces.filter((space) => space.instituteId === institute.id && participation(space, me));
  return {
    ...pick(institute, 'id', 'logoUrl', 'alias', 'type', 'plan', 'premiumCode'),
    name: inLanguage(institute.translations, me.language).name,
    roleType: institute.members.find(({ userId }) => userId === me.id)?.roleType ?? 'GUEST',
    hasNotiBadge: spaces.some((space) => spaceSummary(state, space, me).hasNotiBadge),
    spaceCount: spaces.length,
  };
}

export function memberRecord(state: State, space: Space, member: SpaceMember): MemberResponseDto {
  const { userId } = member;
  const profile = profileIn(state, space, userId);
  return {
    ...pick(member, 'userId', 'email', 'isOwner', 'status'),
    role: roleOf(space, member),
    profile: profile && pick(profile, 'displayName', 'pictureUrl'),
    ...fateOf(state, userId),
  };
}

const userIds = (members: { userId?: number }[]) => members.flatMap(({ userId }) => (userId ? [{ userId }] : []));

/** What an entry code tells of its space. */
export function spaceBehindCode(state: State, space: Space, me: Account): CheckEntryCodeResponseDto['course'] {
  const institute = instituteOf(state, space.instituteId);
  const mine = space.members.find(({ userId }) => userId === me.id);
  return {
    ...pick(space, 'id', 'logoUrl', 'translations', 'roles'),
    institute: pick(institute, 'id', 'logoUrl', 'translations', 'useCoursework'),
    participatingCount: membersOf(space).length,
    myMemberInfo: mine && pick(mine, 'status'),
  };
}

export function spaceDetail(state: State, space: Space, me: Account): SpaceDetailDto {
  const institute = instituteOf(state, space.instituteId);
  const { members } = space;
  return {
    ...spaceBehindCode(state, space, me),
    ...pick(space, 'mainLanguage', 'subLanguage', 'plan'),
    instituteName: inLanguage(institute.translations, me.language).name,
    categories: space.tags,
    myMemberInfo: memberRecord(state, space, memberOf(space, me)),
    courseOwnerList: userIds(members.filter(({ isOwner }) => isOwner)),
    courseAdminList: userIds(members.filter((member) => roleOf(space, member).permission === 'ADMIN')),
    instituteAdmins: userIds(adminsOf(institute)),
  };
}

export function invitationRecord(state: State, space: Space, member: SpaceMember, me: Account): SpaceInvitationItem {
  const institute = instituteOf(state, space.instituteId);
  return {
    ...pick(spaceSummary(state, space, me), 'id', 'name', 'logoUrl', 'adminCount', 'participantCount', 'plan'),
    invitationId: member.id,
    isChecked: member.hasSeenInvitation,
    invitedRole: roleOf(space, member).permission,
    institute: {
      ...pick(institute, 'id', 'logoUrl', 'plan'),
      name: inLanguage(institute.translations, me.language).name,
    },
  };
}

/** The accounts at the meeting service that host the meetings of a space. */
export function zoomHosts(state: State, space: Space, me: Account): CourseIntegrationsResponseDto {
  const mine = memberOf(space, me);
  const others = space.members.filter(({ hostSince, userId }) => hostSince && userId !== me.id);
  return {
    myData: mine.hostSince && { email: mine.email, createdAt: mine.hostSince.toISOString(), isLicensed: true },
    others: others.map((member) => ({
      id: member.id,
      email: member.email,
      displayName: '',
      pictureUrl: '0',
      ...pick(memberRecord(state, space, member), 'isDeletedUser', 'isInactiveUser'),
      ...memberRecord(state, space, member).profile,
    })),
  };
}
