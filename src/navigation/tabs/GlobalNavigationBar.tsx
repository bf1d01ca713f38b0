import { createBottomTabNavigator, type BottomTabBarProps } from '@react-navigation/bottom-tabs';

import type { IconName } from '../../components/QuorvelDesign';
import { HomeSpaceListScreen } from '../../screens/home/HomeSpaceListScreen';
import { NewsfeedListScreen } from '../../screens/home/NewsfeedListScreen';
import { NotificationScreen } from '../../screens/home/NotificationScreen';
import { MyPageScreen } from '../../screens/myPage/MyPageScreen';
import { globalTabs, tabRoute, type GlobalTab } from '../../services/navigation/tabs';
import { StateAtoms, useAtom } from '../../state';
import { tabLayout } from '../screenLayout';
import { TabBar } from './TabBar';

const Tab = createBottomTabNavigator();

const icons: Record<GlobalTab, IconName> = {
  global_navigation_bar_my_space: 'rectangleTwo',
  global_navigation_bar_new_post: 'cards',
  global_navigation_bar_notifications: 'bell',
  global_navigation_bar_more: 'personInCircle',
};

function GlobalTabBar(props: BottomTabBarProps) {
  const [badge, setBadge] = useAtom(StateAtoms.NotificationAtom.badge);
  const notifications = tabRoute('global_navigation_bar_notifications');
  const isOn = badge?.notification === true;
  const tabs = globalTabs.map((tab) => {
    const name = tabRoute(tab);
    return name === notifications && isOn
      ? { name, icon: 'bellAngled' as const, hasNews: true }
      : { name, icon: icons[tab] };
  });
  const clearBadge = (name: string) => name === notifications && isOn && setBadge({ notification: false });
  return <TabBar {...props} tabs={tabs} onPressed={clearBadge} />;
}

/** The four home tabs of the signed-in app. */
export function GlobalNavigationBar() {
  return (
    <Tab.Navigator
      screenOptions={{ headerShown: false }}
      screenLayout={tabLayout}
      tabBar={(props) => <GlobalTabBar {...props} />}
    >
      <Tab.Screen name={tabRoute('global_navigation_bar_my_space')} component={HomeSpaceListScreen} />
      <Tab.Screen name={tabRoute('global_navigation_bar_new_post')} getComponent={() => NewsfeedListScreen} />
      <Tab.Screen name={tabRoute('global_navigation_bar_notifications')} getComponent={() => NotificationScreen} />
      <Tab.Screen name={tabRoute('global_navigation_bar_more')} getComponent={() => MyPageScreen} />
    </Tab.Navigator>
  );
}
