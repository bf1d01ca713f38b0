import { ScrollView } from 'react-native';

import { Boundary } from '../../../components/core/Boundary';
import { SubTitleBar } from '../../../components/FlatStyles';
import { ListItemC, ListItemD } from '../../../components/LightDesign';
import { NavigationBar, Page } from '../../../components/QuorvelDesign';
import { Missing } from '../../../components/shared/loading/LoadedList';
import { t } from '../../../i18n';
import { picture } from '../../../pictures';
import { useOneAtATime } from '../../../services/loading/useOneAtATime';
import { tell } from '../../../services/overlays/tell';
import { StateAtoms, useAtomValue } from '../../../state';
import type { ZoomHostAccount } from '../../../wire/records/spaceIntegrations';
import type { SpaceSummaryDto } from '../../../wire/records/spaces';
import { CoursePlan } from '../../../wire/spaces';
import { MyHostAccount } from './meetings/MyHostAccount';
import { useHostAccounts } from './meetings/useHostAccounts';

/** Who hosts the live sessions of a space with an account at the meeting service. */
export function SpaceSettingsZoomExternalScreen() {
  const space = useAtomValue(StateAtoms.SpacesAtom.selectedSpace);
  return (
    <Page reachesEdge>
      <NavigationBar hasDivider title={t('Word_Live_Session')} />
      {space && <HostAccounts space={space} />}
    </Page>
  );
}

function HostAccounts({ space }: { space: SpaceSummaryDto }) {
  const { accounts, connect, disconnect } = useHostAccounts(space);
  const { run, isBusy } = useOneAtATime();
  if (accounts.is !== 'there') return <Missing of={accounts} />;
  const { myData, others } = accounts.data;

  // A basic space has no live sessions to host.
  const state = space.plan === CoursePlan.Premium ? 'normal' : 'disabled';
  const validateConnect = () => {
    if (space.isActive) void run(myData ? disconnect : connect);
    else tell('inactiveClass_toast_inactive');
  };
  return (
    <ScrollView>
      <SubTitleBar text={t('D060_020_030_subTitle_myHostAccount')} />
      <MyHostAccount account={myData} state={isBusy ? 'progress' : state} onPress={validateConnect} />
      <SubTitleBar text={t('D060_020_030_subTitle_connectedAccounts')} />
      {others?.length ? (
        others.map((account, index) => (
          <Boundary key={index} of={account}>
            <Host account={account} />
          </Boundary>
        ))
      ) : (
        <ListItemD imgSource={picture('IC_EMPTY_USER')} text={t('D060_020_030_list_empty')} />
      )}
    </ScrollView>
  );
}

/** Some come without an address of their own. */
const NO_ADDRESS = -1;

const Host = ({ account: { id, displayName, email, pictureUrl, ...account } }: { account: ZoomHostAccount }) =>
  account.isInactiveUser || account.isDeletedUser ? null : (
    <ListItemC
      profileImagePath={pictureUrl}
      name={displayName.replaceAll('\n', '')}
      email={id === NO_ADDRESS ? '' : email}
    />
  );
