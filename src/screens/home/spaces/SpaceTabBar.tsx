import { StyleSheet } from 'react-native';
import { TabBar, type TabBarProps } from 'react-native-tab-view';

import { NeutralColor } from '../../../components/QuorvelDesign';

export function SpaceTabBar(props: TabBarProps<{ key: string; title: string }>) {
  return (
    <TabBar
      {...props}
      activeColor={NeutralColor['neutral-10']}
      inactiveColor={NeutralColor['neutral-40']}
      pressColor="transparent"
      style={styles.bar}
      indicatorStyle={styles.indicator}
      options={{ activeSpace: label, inActiveSpace: label }}
    />
  );
}

const styles = StyleSheet.create({
  bar: { height: 50, backgroundColor: NeutralColor['neutral-100'], shadowOpacity: 0, elevation: 0 },
  indicator: { height: 2, backgroundColor: NeutralColor['neutral-10'] },
  label: { fontFamily: 'Pretendard-Bold', fontSize: 15 },
});

/** As large as every other text, whatever the system's font size. */
const label = { labelStyle: styles.label, labelAllowFontScaling: false };
