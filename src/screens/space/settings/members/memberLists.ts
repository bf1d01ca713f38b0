import type { CourseMembersDto, MemberResponseDto } from '../../../../wire/records/spaceMembers';
import { Permission } from '../../../../wire/spaces';

export const memberTabs = ['admin', 'participant', 'pending'] as const;
export type MemberTab = (typeof memberTabs)[number];

/** Everybody of a space, as far as somebody has scrolled. Invitations are missing for those who may not see them. */
export type MemberLists = Record<MemberTab, CourseMembersDto>;

/** Whoever is only invited has no level that could be changed. */
export const tabOf = ({ role }: MemberResponseDto): MemberTab =>
  role.permission === Permission.Admin ? 'admin' : 'participant';

/** An invited address may have no account, and an account no address. */
export const keyOf = ({ userId, email }: MemberResponseDto) => String(userId ?? email);

/** The service need not count: then there are as many as it gave. */
export function withPage(shown: CourseMembersDto, { members, totalCount }: CourseMembersDto): CourseMembersDto {
  const known = new Set(shown.members.map(keyOf));
  const all = [...shown.members, ...members.filter((member) => !known.has(keyOf(member)))];
  return { members: all, totalCount: totalCount || all.length };
}

export const without = ({ members, totalCount }: CourseMembersDto, gone: MemberResponseDto): CourseMembersDto => {
  const others = members.filter((member) => keyOf(member) !== keyOf(gone));
  return { members: others, totalCount: totalCount - (members.length - others.length) };
};

export const withoutMember = (lists: MemberLists, member: MemberResponseDto): MemberLists => ({
  admin: without(lists.admin, member),
  participant: without(lists.participant, member),
  pending: without(lists.pending, member),
});

/** Puts a member where their new role belongs; where they are already, they keep their place. */
export function withMember(lists: MemberLists, member: MemberResponseDto): MemberLists {
  const tab = tabOf(member);
  const { members, totalCount } = lists[tab];
  const isHere = (one: MemberResponseDto) => keyOf(one) === keyOf(member);
  if (members.some(isHere))
    return { ...lists, [tab]: { members: members.map((one) => (isHere(one) ? member : one)), totalCount } };
  return { ...withoutMember(lists, member), [tab]: { members: [...members, member], totalCount: totalCount + 1 } };
}
