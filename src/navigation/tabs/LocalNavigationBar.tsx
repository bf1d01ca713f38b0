import { createBottomTabNavigator, type BottomTabBarProps } from '@react-navigation/bottom-tabs';

import type { IconName } from '../../components/QuorvelDesign';
import { useIsKeyboardShown } from '../../platform/keyboard';
import { SpaceCommunityTabScreen } from '../../screens/space/community/SpaceCommunityTabScreen';
import { SpaceCourseworkTabScreen } from '../../screens/space/coursework/SpaceCourseworkTabScreen';
import { SpaceAnalyticsTabScreen } from '../../screens/space/settings/SpaceAnalyticsTabScreen';
import { SpaceSettingTabScreen } from '../../screens/space/settings/SpaceSettingTabScreen';
import { SpaceSurveyTabScreen } from '../../screens/space/survey/SpaceSurveyTabScreen';
import { deviceInfo } from '../../services/deviceInfo';
import { navigate } from '../../services/navigation/QuorvelNavigationModule';
import { tabRoute, type LocalTab } from '../../services/navigation/tabs';
import { useSections } from '../../services/spaces/sections';
import { useSpaceWork } from '../../services/spaces/useSpaceWork';
import { StateAtoms, useAtomValue } from '../../state';
import { CoursePlan } from '../../wire/spaces';
import { tabLayout } from '../screenLayout';
import { TabBar } from './TabBar';
import { visibleTabs } from './visibleTabs';

const Tab = createBottomTabNavigator();

const icons: Record<LocalTab, IconName> = {
  local_navigation_bar_community: 'chat',
  local_navigation_bar_content: 'screen',
  local_navigation_bar_survey: 'vote',
  local_navigation_bar_analytics: 'chartDonut',
  local_navigation_bar_settings: 'gear',
};

const explainCoursework = () => navigate('ExplainCourseworkFullScreenModal');

function LocalTabBar(props: BottomTabBarProps) {
  const space = useAtomValue(StateAtoms.SpacesAtom.selectedSpace);
  const isTyping = useIsKeyboardShown();
  // Without a space there is nothing to switch between; above a keyboard there is no room for it.
  if (!space || (deviceInfo.isAndroid && isTyping)) return null;
  const isExplained = (tab: LocalTab) => tab === 'local_navigation_bar_content' && space.plan === CoursePlan.Basic;
  const tabs = visibleTabs(space).map((tab) => ({
    name: tabRoute(tab),
    icon: icons[tab],
    onPress: isExplained(tab) ? explainCoursework : undefined,
  }));
  return <TabBar {...props} tabs={tabs} />;
}

/** The tabs of the open space. */
export function LocalNavigationBar() {
  useSections();
  useSpaceWork();
  return (
    <Tab.Navigator
      screenOptions={{ headerShown: false }}
      screenLayout={tabLayout}
      tabBar={(props) => <LocalTabBar {...props} />}
    >
      <Tab.Screen name={tabRoute('local_navigation_bar_community')} component={SpaceCommunityTabScreen} />
      <Tab.Screen name={tabRoute('local_navigation_bar_content')} getComponent={() => SpaceCourseworkTabScreen} />
      <Tab.Screen name={tabRoute('local_navigation_bar_survey')} getComponent={() => SpaceSurveyTabScreen} />
      <Tab.Screen name={tabRoute('local_navigation_bar_analytics')} getComponent={() => SpaceAnalyticsTabScreen} />
      <Tab.Screen name={tabRoute('local_navigation_bar_settings')} getComponent={() => SpaceSettingTabScreen} />
    </Tab.Navigator>
  );
}
