import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { TabView } from 'react-native-tab-view';

import { outOfReach } from '../../components/core/outOfReach';
import { Page, TopBar } from '../../components/QuorvelDesign';
import { ZoomMeetingBanner } from '../../components/shared/meetings/ZoomMeetingBanner';
import { t } from '../../i18n';
import { navigate } from '../../services/navigation/QuorvelNavigationModule';
import { StateAtoms, useAtomValue } from '../../state';
import { InstituteInvitationCard } from './invitations/InstituteInvitationCard';
import { markInvitationsSeen } from './invitations/markInvitationsSeen';
import { SpaceList } from './spaces/SpaceList';
import { SpaceTabBar } from './spaces/SpaceTabBar';
import { useInstitute } from './spaces/useInstitute';
import { useSpaces } from './spaces/useSpaces';
import { useStartUpWork } from './startUp/useStartUpWork';

const { InstitutesAtom, SpacesAtom } = StateAtoms;

/** The first tab: the spaces of the chosen organisation. */
export function HomeSpaceListScreen() {
  const { width } = useWindowDimensions();
  const [index, setIndex] = useState(0);
  const [routes] = useState(() => [
    { key: 'activeSpace', title: t('label_text_active_space') },
    { key: 'inActiveSpace', title: t('label_text_inactive_space') },
  ]);
  const institutes = useAtomValue(InstitutesAtom.state);
  const chosen = useAtomValue(InstitutesAtom.selectedInstituteAtom)?.selectedInstitute;
  const invited = useAtomValue(InstitutesAtom.invitedSpacesAtom);
  const institute = useInstitute();
  const spaces = useSpaces(institute.hasNone);
  const { reloadMeetings } = useStartUpWork(institute.isThere);

  // At the start they come with the spaces.
  const isBack = useRef(false);
  useFocusEffect(
    useCallback(() => {
      if (isBack.current) void SpacesAtom.getSpacesInvitation();
      isBack.current = true;
    }, []),
  );

  const openSwitcher = () => {
    if (spaces.isCardOn || invited?.otherInstitute.length) markInvitationsSeen();
    spaces.turnOffCard();
    navigate('MyInstituteListModal');
  };
  const { refreshing, onRefresh } = chosen ? spaces.pull : institute.pull;
  const pull = {
    refreshing,
    onRefresh: () => {
      onRefresh();
      void reloadMeetings();
    },
  };
  const isLoading = institute.isLoading || spaces.isLoading;
  return (
    <Page reachesEdge>
      <ZoomMeetingBanner />
      <TopBar
        icon={chosen?.logoUrl ?? undefined}
        title={{ value: chosen?.name }}
        hasNewBadge={institutes?.some(({ hasNotiBadge }) => hasNotiBadge)}
        onPress={openSwitcher}
      />
      <View style={styles.fill}>
        <TabView
          lazy
          initialLayout={{ width }}
          navigationState={{ index, routes }}
          onIndexChange={setIndex}
          renderTabBar={SpaceTabBar}
          renderScene={({ route }) => (
            <View style={styles.fill} {...outOfReach(route !== routes[index])}>
              <SpaceList isActive={route.key === 'activeSpace'} isLoading={isLoading} pull={pull} />
            </View>
          )}
        />
        {spaces.isCardOn && Boolean(invited?.otherInstitute.length) && <InstituteInvitationCard delegate={spaces} />}
      </View>
    </Page>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
