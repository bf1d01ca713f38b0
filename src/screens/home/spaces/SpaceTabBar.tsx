import { StyleSheet } from 'react-native';
import { TabBar, type TabBarProps } from 'react-native-tab-view';

import { NeutralColor } from '../../../components/QuorvelDesign';

type Props = TabBarProps<{ key: string; title: string }>;

export function SpaceTabBar({ inactiveColor = NeutralColor['neutral-40'], style, ...props }: Props) {
  return (
    <TabBar
      {...props}
      activeColor={NeutralColor['neutral-10']}
      inactiveColor={inactiveColor}
      pressColor="transparent"
      style={[styles.bar, style]}
      indicatorStyle={styles.indicator}
      options={Object.fromEntries(props.navigationState.routes.map(({ key }) => [key, label]))}
    />
  );
}

/** Only the line below tells which tab is open. */
export const DarkTabBar = (props: Props) => (
  <SpaceTabBar {...props} inactiveColor={NeutralColor['neutral-10']} style={styles.inset} />
);

const styles = StyleSheet.create({
  bar: { height: 50, backgroundColor: NeutralColor['neutral-100'], shadowOpacity: 0, elevation: 0 },
  inset: { marginHorizontal: 16 },
  indicator: { height: 2, backgroundColor: NeutralColor['neutral-10'] },
  label: { fontFamily: 'Pretendard-Bold', fontSize: 15 },
});

/** As large as every other text, whatever the system's font size. */
const label = { labelStyle: styles.label, labelAllowFontScaling: false };
