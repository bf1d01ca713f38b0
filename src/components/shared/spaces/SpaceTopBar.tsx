import { View } from 'react-native';

import { navigate } from '../../../services/navigation/QuorvelNavigationModule';
import { StateAtoms, useAtomValue } from '../../../state';
import { TopBar } from '../../QuorvelDesign';
import { ZoomMeetingBanner } from '../meetings/ZoomMeetingBanner';
import { ShortcutBar } from '../shortcuts/ShortcutBar';
import { logoOrDefault } from './logoOrDefault';

const { SpacesAtom } = StateAtoms;

const openSwitcher = () => navigate('MySpaceListFullScreenModal');
const leave = () => navigate('GlobalNavigationBar');

/** The head of every tab of a space: running meetings, the space itself and the way into another one. */
export const SpaceTopBar = () => (
  <>
    <ZoomMeetingBanner />
    <SpaceBar />
  </>
);

/** The head without the meetings, and under it the shortcuts: it scrolls away with the list of a tab. */
export function SpaceHead() {
  const isAdmin = useAtomValue(SpacesAtom.selectedSpace)?.isAdmin ?? false;
  return (
    <View>
      <SpaceBar />
      <ShortcutBar isAdmin={isAdmin} />
    </View>
  );
}

function SpaceBar() {
  const space = useAtomValue(SpacesAtom.selectedSpace);
  const hasNews = useAtomValue(SpacesAtom.state)?.some(({ hasNotiBadge }) => hasNotiBadge);
  return (
    <TopBar
      title={{ value: space?.name }}
      icon={logoOrDefault(space?.logoUrl)}
      hasNewBadge={hasNews}
      disabled={!space?.isActive}
      onPress={openSwitcher}
      hasNavigationBackBtn
      navigationEvent={leave}
    />
  );
}
