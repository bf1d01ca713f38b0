import type { CourseMembersDto, MemberResponseDto } from '../../../../wire/records/spaceMembers';
import { Permission, Status } from '../../../../wire/spaces';

export const memberTabs = ['admin', 'participant', 'pending'] as const;
export type MemberTab = (typeof memberTabs)[number];

/** Everybody of a space, as far as somebody has scrolled. Invitations are missing for those who may not see them. */
export type MemberLists = Record<MemberTab, CourseMembersDto>;

const tabOf = ({ role, status }: MemberResponseDto): MemberTab => {
  if (status === Status.Waiting) return 'pending';
  return role.permission === Permission.Admin ? 'admin' : 'participant';
};

/** The service need not count: then there are as many as it gave. */
export function withPage(shown: CourseMembersDto, { members, totalCount }: CourseMembersDto): CourseMembersDto {
  const known = new Set(shown.members.map(({ email }) => email));
  const all = [...shown.members, ...members.filter(({ email }) => !known.has(email))];
  return { members: all, totalCount: totalCount || all.length };
}

/** An invitation has no account, but everybody has an address. */
export const without = ({ members, totalCount }: CourseMembersDto, { email }: MemberResponseDto): CourseMembersDto => {
  const others = members.filter((member) => member.email !== email);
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
  const isHere = ({ email }: MemberResponseDto) => email === member.email;
  if (members.some(isHere))
    return { ...lists, [tab]: { members: members.map((one) => (isHere(one) ? member : one)), totalCount } };
  return { ...withoutMember(lists, member), [tab]: { members: [...members, member], totalCount: totalCount + 1 } };
}
