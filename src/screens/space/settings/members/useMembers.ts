import { ApiModule } from '../../../../api';
import { orDone } from '../../../../api/failures';
import type { Change } from '../../../../services/loading/source';
import { useSource } from '../../../../services/loading/useSource';
import { ask } from '../../../../services/overlays/ask';
import { leaveToOthers, orTell } from '../../../../services/overlays/tell';
import type { MemberResponseDto } from '../../../../wire/records/spaceMembers';
import type { SpaceSummaryDto } from '../../../../wire/records/spaces';
import { Permission, Status } from '../../../../wire/spaces';
import type { Standing } from './levels';
import { keyOf, tabOf, withMember, withoutMember, type MemberLists, type MemberTab } from './memberLists';
import { findMember, hasMore, isAmong, loadMembers, nextMembers } from './memberPages';
import { nameOf } from './nameOf';

const take = 80;
const queries = {
  admin: { take, permission: Permission.Admin, status: Status.Participating },
  participant: { take, permission: Permission.Participant, status: Status.Participating },
  pending: { take, status: Status.Waiting },
  blocked: { take, status: Status.Banned },
} as const;
const nobody = { members: [], totalCount: 0 };

const excuses = {
  'Cannot change last owner to be not owner ': 'freeLeave_toast_lastOwnerLeave',
  'member/last-owner': 'freeLeave_toast_lastOwnerLeave',
} as const;

/** The members of a space, and what administrators do with them. */
export function useMembers({ id: spaceId, isAdmin, isOwner }: SpaceSummaryDto, onFailure: () => void) {
  const seesInvited = isAdmin || isOwner;
  const { change, more, ...lists } = useSource<MemberLists>({
    of: [spaceId, seesInvited],
    load: async (_, reach) => {
      const [admin, participant, pending] = await Promise.all([
        loadMembers(spaceId, queries.admin, reach),
        loadMembers(spaceId, queries.participant, reach),
        seesInvited ? loadMembers(spaceId, queries.pending, reach) : nobody,
      ]);
      return { admin, participant, pending };
    },
  });

  const changeOrTell = async (wanted: Change<MemberLists>) => {
    const isDone = await orTell(change(wanted), excuses);
    if (isDone) return true;
    // Somebody else may have changed the member before, or what the user may do.
    void lists.reload();
    onFailure();
    return false;
  };
  const drop = (member: MemberResponseDto, send: () => Promise<unknown>) =>
    changeOrTell({
      about: `member ${keyOf(member)}`,
      to: 'gone',
      show: (all) => withoutMember(all, member),
      send,
    });

  async function withdraw(member: MemberResponseDto) {
    const isWanted = await ask({
      title: 'D060_dialog_cancel_invitation_title',
      text: 'D060_dialog_cancel_invitation_description',
      action: ['Word_Confirm', 'Word_Do_It'],
      isDanger: true,
    });
    if (!isWanted) return;
    await drop(member, async () => {
      // Whoever has accepted meanwhile is in, and must not look as if they were not.
      if (!(await isAmong(spaceId, queries.pending, member))) leaveToOthers();
      await orDone(ApiModule.Course.DELETE_invitation({ spaceId, email: member.email }));
    });
  }

  async function block(member: MemberResponseDto, userId: number) {
    const isWanted = await ask({
      title: 'D060_dialog_remove_member_title',
      text: 'D060_dialog_remove_member_description',
      values: { name: nameOf(member) },
      action: ['Word_Confirm', 'Word_Do_It'],
      isDanger: true,
    });
    if (!isWanted) return;
    await drop(member, () =>
      orDone(ApiModule.Course.PATCH_courseMember({ spaceId, userId }, { status: Status.Banned }), () =>
        isAmong(spaceId, queries.blocked, member),
      ),
    );
  }

  return {
    lists,
    more: async (tab: MemberTab) => {
      const shown = lists.data?.[tab];
      if (!shown || !hasMore(shown)) return;
      await more(async () => {
        const add = await nextMembers(spaceId, queries[tab], shown);
        return (all) => ({ ...all, [tab]: add(all[tab]) });
      });
    },
    /** Takes somebody out of the space, or back an invitation. */
    remove: (member: MemberResponseDto, tab: MemberTab) =>
      !member.userId || tab === 'pending' ? withdraw(member) : block(member, member.userId),

    setStanding: (member: MemberResponseDto, userId: number, { level, role }: Standing) => {
      const next = { isOwner: level === 'owner', roleId: role.id };
      return changeOrTell({
        about: `member ${keyOf(member)}`,
        to: `${level} ${role.id}`,
        show: (all) => withMember(all, { ...member, isOwner: next.isOwner, role }),
        send: async () => {
          const latest = await findMember(spaceId, queries[tabOf(member)], member);
          // Another administrator may have given them another role, or removed them.
          if (latest?.role.id !== member.role.id || latest.isOwner !== member.isOwner) leaveToOthers();
          await ApiModule.Course.PATCH_course_member(spaceId, userId, next);
        },
      });
    },
  };
}
