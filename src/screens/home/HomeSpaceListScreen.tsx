import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { outOfReach } from '../../components/core/outOfReach';
import { Page, TopBar } from '../../components/QuorvelDesign';
import { ZoomMeetingBanner } from '../../components/shared/meetings/ZoomMeetingBanner';
import { logoOrDefault } from '../../components/shared/spaces/logoOrDefault';
import { navigate } from '../../services/navigation/QuorvelNavigationModule';
import { StateAtoms, useAtomValue } from '../../state';
import { InstituteInvitationCard } from './invitations/InstituteInvitationCard';
import { markInvitationsSeen } from './invitations/markInvitationsSeen';
import { SpaceList } from './spaces/SpaceList';
import { useInstitute } from './spaces/useInstitute';
import { useSpaces } from './spaces/useSpaces';
import { useStartUpWork } from './startUp/useStartUpWork';
import { TabPages } from './TabPages';

const { InstitutesAtom, SpacesAtom } = StateAtoms;

const pages = [
  { title: 'label_text_active_space', isActive: true },
  { title: 'label_text_inactive_space', isActive: false },
] as const;

/** The first tab: the spaces of the chosen organisation. */
export function HomeSpaceListScreen() {
  const institutes = useAtomValue(InstitutesAtom.state);
  const chosen = useAtomValue(InstitutesAtom.selectedInstituteAtom)?.selectedInstitute;
  const invited = useAtomValue(InstitutesAtom.invitedSpacesAtom);
  const institute = useInstitute();
  const spaces = useSpaces(institute.hasNone);
  const { reloadMeetings } = useStartUpWork(Boolean(chosen) || !institute.isLoading);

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
        icon={chosen && logoOrDefault(chosen.logoUrl)}
        title={{ value: chosen?.name }}
        hasNewBadge={institutes?.some(({ hasNotiBadge }) => hasNotiBadge)}
        onPress={openSwitcher}
      />
      <View style={styles.fill}>
        <TabPages pages={pages}>
          {({ isActive }, isOpen) => (
            <View style={styles.fill} {...outOfReach(!isOpen)}>
              <SpaceList isActive={isActive} isLoading={isLoading} pull={pull} />
            </View>
          )}
        </TabPages>
        {spaces.isCardOn && Boolean(invited?.otherInstitute.length) && <InstituteInvitationCard delegate={spaces} />}
      </View>
    </Page>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
