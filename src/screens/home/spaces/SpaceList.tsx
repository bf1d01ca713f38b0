import { Blank, dialogButton, Spinner } from '../../../components/QuorvelDesign';
import { Missing } from '../../../components/shared/loading/LoadedList';
import { t } from '../../../i18n';
import { List, Refresh } from '../../../platform/list';
import { navigate } from '../../../services/navigation/QuorvelNavigationModule';
import { StateAtoms, useAtomValue } from '../../../state';
import { InstituteMemberRoleType } from '../../../wire/organisations';
import { InvitedSpaceList } from '../invitations/InvitedSpaceList';
import { SpaceRow } from './SpaceRow';

const { InstitutesAtom, SpacesAtom } = StateAtoms;

interface Props {
  isActive: boolean;
  isLoading: boolean;
  pull: { refreshing: boolean; onRefresh: () => void };
}

/** The active or the inactive spaces of the chosen organisation. */
export function SpaceList({ isActive, isLoading, pull }: Props) {
  const all = useAtomValue(SpacesAtom.state);
  const spaces = all?.filter((space) => space.isActive === isActive) ?? [];
  const hasActive = all?.some((space) => space.isActive);
  const isInvited = Boolean(useAtomValue(InstitutesAtom.invitedSpacesAtom)?.selectedInstitute.length);

  let empty = <NoSpaces isActive={isActive} />;
  if (isLoading) empty = <Spinner />;
  // They may well have some.
  else if (!all) empty = <Missing of={{ is: 'failed', reload: async () => pull.onRefresh() }} />;
  // The invitations at the head say enough.
  else if (isInvited && !hasActive) empty = <></>;
  return (
    <List
      data={spaces}
      keyExtractor={({ id }) => String(id)}
      renderItem={({ item }) => <SpaceRow space={item} />}
      recycleItems
      estimatedItemSize={72}
      refreshControl={<Refresh {...pull} />}
      ListHeaderComponent={isInvited && (isActive || !hasActive) ? <InvitedSpaceList /> : null}
      ListEmptyComponent={empty}
    />
  );
}

function NoSpaces({ isActive }: { isActive: boolean }) {
  const role = useAtomValue(InstitutesAtom.selectedInstituteAtom)?.selectedInstitute.roleType;
  if (role === InstituteMemberRoleType.Owner || role === InstituteMemberRoleType.Admin)
    return (
      <Blank
        subTitle_1={t('blank_subTitle_1_blank_spaces')}
        buttons={[
          {
            ...dialogButton('A', 'blank_buttons_1_blank_spaces', () =>
              navigate('CreateSpaceSelectTypeFullScreenModal'),
            ),
            isFullWidthBtn: true,
          },
        ]}
      />
    );
  return (
    <Blank
      subTitle_1={t(isActive ? 'blank_subTitle_1_blank_active_spaces' : 'blank_subTitle_1_blank_inactive_spaces')}
    />
  );
}
