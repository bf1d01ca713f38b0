import { memo } from 'react';
import { Animated, Pressable, StyleSheet, Text, View } from 'react-native';
import type { NavigationState, SceneRendererProps } from 'react-native-tab-view';

import { NeutralColor } from '../../../components/QuorvelDesign';

interface Props extends Pick<SceneRendererProps, 'position' | 'layout' | 'jumpTo'> {
  navigationState: NavigationState<{ key: string; title: string }>;
  /** On both sides. */
  inset?: number;
  /** Else only the line below tells which tab is open. */
  fadesOthers?: boolean;
}

/** Draws the tab that opens and the one that closes, and moves the line as the pages move. */
export function SpaceTabBar({ navigationState, position, layout, jumpTo, inset = 0, fadesOthers = true }: Props) {
  const { routes, index } = navigationState;
  const width = (layout.width - 2 * inset) / routes.length;
  return (
    <View role="tablist" style={[styles.bar, { marginHorizontal: inset }]}>
      {routes.map(({ key, title }, place) => (
        <Tab
          key={key}
          id={key}
          title={title}
          isOpen={place === index}
          isFaint={fadesOthers && place !== index}
          onOpen={jumpTo}
        />
      ))}
      <Animated.View
        style={[styles.line, { width, transform: [{ translateX: Animated.multiply(position, width) }] }]}
      />
    </View>
  );
}

export const DarkTabBar = (props: Props) => <SpaceTabBar {...props} inset={16} fadesOthers={false} />;

interface TabProps {
  id: string;
  title: string;
  isOpen: boolean;
  isFaint: boolean;
  onOpen: (id: string) => void;
}

const Tab = memo(function Tab({ id, title, isOpen, isFaint, onOpen }: TabProps) {
  return (
    <Pressable role="tab" aria-selected={isOpen} onPress={() => onOpen(id)} style={styles.tab}>
      {/* As large as every other text, whatever the system's font size. */}
      <Text allowFontScaling={false} style={[styles.label, isFaint && styles.faint]}>
        {title}
      </Text>
    </Pressable>
  );
});

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', height: 50 },
  tab: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  label: { fontFamily: 'Pretendard-Bold', fontSize: 15, color: NeutralColor['neutral-10'] },
  faint: { color: NeutralColor['neutral-40'] },
  line: { position: 'absolute', bottom: 0, height: 2, backgroundColor: NeutralColor['neutral-10'] },
});
