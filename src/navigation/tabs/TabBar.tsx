import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { CommonActions } from '@react-navigation/native';
import { Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';

import { Icon, LabelM, NeutralColor, NewBadge, type IconName } from '../../components/QuorvelDesign';
import { t } from '../../i18n';
import { deviceInfo } from '../../services/deviceInfo';
import { sendScreenEvent } from '../../services/navigation/QuorvelNavigationModule';
import { useFoot } from '../../services/overlays/foot';

export interface TabLook {
  /** The tab's route. */
  name: string;
  icon: IconName;
  hasNews?: boolean;
  /** Takes the press in place of the tab. */
  onPress?: () => void;
}

interface Props extends BottomTabBarProps {
  tabs: TabLook[];
  /** Told of every press, whether or not the tab was showing already. */
  onPressed?: (name: string) => void;
}

const MARGIN = 16;
const BELOW = deviceInfo.isIphoneX ? 22 : 0;
/** Room for every text of the bar. */
const ROOMY = 88;

export function TabBar({ tabs, state, navigation, onPressed }: Props) {
  const press = ({ name, onPress }: TabLook) => {
    const index = state.routes.findIndex((route) => route.name === name);
    const route = state.routes[index];
    if (onPress || !route) return onPress?.();
    const event = navigation.emit({ type: 'tabPress', target: route.key, canPreventDefault: true });
    if (state.index !== index && !event.defaultPrevented) {
      navigation.dispatch({ ...CommonActions.navigate(name, undefined, { merge: true }), target: state.key });
      sendScreenEvent(name);
    }
    onPressed?.(name);
  };

  const { width } = useWindowDimensions();
  // Tabs that are as wide as one another look calmer; where that is too narrow, each is as wide as its text needs.
  const isTight = (width - 2 * MARGIN) / tabs.length < ROOMY;
  return (
    <View role="tablist" onLayout={useFoot(BELOW)} style={[styles.bar, isTight && styles.tightBar]}>
      {tabs.map((tab) => {
        const isFocused = state.routes[state.index]?.name === tab.name;
        return (
          <Pressable
            key={tab.name}
            accessibilityRole="tab"
            accessibilityLabel={tab.hasNews ? `${tab.name}, ${t('name_new')}` : tab.name}
            aria-selected={isFocused}
            onPress={() => press(tab)}
            style={[styles.tab, isTight && styles.tightTab]}
          >
            <Icon name={tab.icon} solid={isFocused} />
            <LabelM color="neutral-10" margin={{ top: 2 }}>
              {tab.name}
            </LabelM>
            {tab.hasNews && (
              <View style={styles.badge}>
                <NewBadge />
              </View>
            )}
          </Pressable>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    height: 64,
    paddingHorizontal: MARGIN,
    marginBottom: BELOW,
    backgroundColor: NeutralColor['neutral-100'],
    borderTopWidth: 1,
    borderTopColor: NeutralColor['neutral-90'],
  },
  tightBar: { paddingHorizontal: 4 },
  tab: { flexGrow: 1, flexBasis: 0, alignItems: 'center', justifyContent: 'center' },
  tightTab: { flexBasis: 'auto' },
  badge: { position: 'absolute', top: 6, left: '50%' },
});
