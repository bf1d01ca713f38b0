import { useState } from 'react';

import { Blank } from '../../../../components/QuorvelDesign';
import { LoadedList } from '../../../../components/shared/loading/LoadedList';
import { t } from '../../../../i18n';
import { picture } from '../../../../pictures';
import type { MemberResponseDto } from '../../../../wire/records/spaceMembers';
import type { SpaceDetailDto, SpaceSummaryDto } from '../../../../wire/records/spaces';
import { levelOf, type Standing } from './levels';
import { ManagedMember } from './ManagedMember';
import { keyOf, memberTabs, type MemberTab } from './memberLists';
import { MemberTabs } from './MemberTabs';
import { askToStepDown, takeOwnStanding } from './ownLevel';
import { mayChangeLevel, mayRemove } from './rights';
import { StandingPicker } from './StandingPicker';
import type { useMembers } from './useMembers';

interface Props {
  space: SpaceSummaryDto;
  record: SpaceDetailDto;
  members: ReturnType<typeof useMembers>;
  isEditing: boolean;
  /** Ends the editing. */
  onEnd: () => void;
}

/** The viewer on top, then the others in tabs. One picker serves all rows. */
export function MembersOfSpace({ space, record, members, isEditing, onEnd }: Props) {
  const [tab, setTab] = useState<MemberTab>('admin');
  const [picked, setPicked] = useState<MemberResponseDto>();
  const [isPicking, setPicking] = useState(false);
  const me = record.myMemberInfo;
  const viewer = levelOf(me);
  const seesAll = space.isAdmin || space.isOwner;

  const openPicker = (member: MemberResponseDto) => {
    setPicked(member);
    setPicking(true);
  };
  const remove = (member: MemberResponseDto) => void members.remove(member, tab);
  const save = async (member: MemberResponseDto, standing: Standing) => {
    if (!member.userId || !(await members.setStanding(member, member.userId, standing))) return;
    if (member.userId !== me.userId) return;
    takeOwnStanding(record, member, standing);
    setTab('admin');
    onEnd();
  };
  const choose = async (standing: Standing) => {
    if (!picked) return;
    const from = levelOf(picked);
    const isOther = standing.level !== from || standing.role.id !== picked.role.id;
    // Owners are warned whatever they choose for themselves.
    const isWarned = picked.userId === me.userId && (from === 'owner' || standing.level !== from);
    const isWanted = isWarned ? await askToStepDown(from, standing.level, onEnd) : isOther;
    if (isWanted) await save(picked, standing);
  };

  const isPending = tab === 'pending';
  const row = (member: MemberResponseDto, isMe = false) => {
    const canChange = isEditing && !isPending && mayChangeLevel(viewer, member, isMe);
    const canRemove = isEditing && !isMe && (isPending || mayRemove(viewer, member));
    return (
      <ManagedMember
        member={member}
        hidesEmail={!seesAll}
        onPressLevel={canChange ? openPicker : undefined}
        onPressRemove={canRemove ? remove : undefined}
      />
    );
  };
  return (
    <>
      {row(me, true)}
      <MemberTabs
        tabs={space.isAdmin ? memberTabs : memberTabs.slice(0, 2)}
        selected={tab}
        onSelect={setTab}
        count={members.lists.data?.[tab].totalCount}
      />
      <LoadedList
        of={members.lists}
        rows={(lists) => lists[tab].members.filter(({ userId }) => userId === undefined || userId !== me.userId)}
        blank={
          <Blank
            icon={picture('ILLUSTRATIONS_BLANK_DASHBOARD')}
            title={t('D060_blank_no_participant_title')}
            subTitle_1={t('D060_blank_no_participant_description')}
          />
        }
        dataKey={tab}
        keyExtractor={keyOf}
        renderItem={({ item }) => row(item)}
        recycleItems
        onEndReached={() => void members.more(tab)}
        estimatedItemSize={60}
      />
      <StandingPicker
        isOpen={isPicking}
        levels={viewer === 'owner' ? ['owner', 'admin', 'participant'] : ['admin', 'participant']}
        roles={record.roles}
        start={picked && { level: levelOf(picked), role: picked.role }}
        onClose={() => setPicking(false)}
        onDone={(standing) => void choose(standing)}
      />
    </>
  );
}
