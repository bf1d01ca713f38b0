import { useState } from 'react';

import { NavigationTitleBarA } from '../../../components/LightDesign';
import { Page } from '../../../components/QuorvelDesign';
import { Missing } from '../../../components/shared/loading/LoadedList';
import { t } from '../../../i18n';
import { useGoBack } from '../../../services/navigation/useLeave';
import { useSpaceRecord } from '../../../services/spaces/useSpaceRecord';
import { StateAtoms, useAtomValue } from '../../../state';
import type { SpaceSummaryDto } from '../../../wire/records/spaces';
import { MemberSkeleton } from './members/MemberSkeleton';
import { MembersOfSpace } from './members/MembersOfSpace';
import { useMembers } from './members/useMembers';

export function SpaceSettingsMemberManageScreen() {
  const space = useAtomValue(StateAtoms.SpacesAtom.selectedSpace);
  return space && <Members space={space} />;
}

/** Everybody who takes part in a space. Each change is sent at once. */
function Members({ space }: { space: SpaceSummaryDto }) {
  const goBack = useGoBack();
  const [isEditing, setEditing] = useState(false);
  const record = useSpaceRecord();
  const members = useMembers(space, () => void record.reload());
  const edit = {
    value: t(isEditing ? 'Word_Confirm' : 'Word_Edit'),
    bold: 'bold',
    color: 'secondary',
    onPress: () => setEditing(!isEditing),
  } as const;
  return (
    <Page reachesEdge>
      <NavigationTitleBarA
        title={{ value: t(space.isAdmin ? 'Word_Edit_Member' : 'manageFree_menu_memberList'), bold: 'semi-bold' }}
        onPressNavigate={goBack}
        behaviorGroup={space.isAdmin ? [edit] : []}
      />
      {record.is === 'failed' ? (
        <Missing of={record} />
      ) : record.is === 'loading' || members.lists.is === 'loading' ? (
        <MemberSkeleton />
      ) : (
        <MembersOfSpace
          space={space}
          record={record.data}
          members={members}
          isEditing={isEditing && space.isAdmin}
          onEnd={() => setEditing(false)}
        />
      )}
    </Page>
  );
}
