import { memo, useDeferredValue, useState, type ReactNode } from 'react';
import { Animated, Pressable, StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { TabView, type NavigationState, type SceneRendererProps } from 'react-native-tab-view';

import { NeutralColor } from '../../components/QuorvelDesign';
import { t, type TextKey } from '../../i18n';

interface Props<Page> {
  pages: readonly Page[];
  /** Only the line below the titles tells which page is open, and it opens at once. */
  isCalm?: boolean;
  children: (page: Page, isOpen: boolean) => ReactNode;
}

/** Pages beside one another, each under its title; they can also be swiped. */
export function TabPages<Page extends { title: TextKey }>({ pages, isCalm = false, children }: Props<Page>) {
  const { width } = useWindowDimensions();
  const [index, setIndex] = useState(0);
  /** The title answers first, then its page: a second tap finds it open already. */
  const open = pages[useDeferredValue(index)];
  const routes = pages.map((page) => ({ key: page.title, title: t(page.title), page }));
  return (
    <TabView
      lazy
      initialLayout={{ width }}
      navigationState={{ index, routes }}
      onIndexChange={setIndex}
      animationEnabled={!isCalm}
      renderTabBar={(bar) => <TabBar {...bar} isCalm={isCalm} />}
      renderScene={({ route: { page } }) => children(page, page === open)}
    />
  );
}

interface BarProps extends Pick<SceneRendererProps, 'position' | 'layout' | 'jumpTo'> {
  navigationState: NavigationState<{ key: string; title: string }>;
  isCalm: boolean;
}

/** Draws the tab that opens and the one that closes, and moves the line as the pages move. */
function TabBar({ navigationState, position, layout, jumpTo, isCalm }: BarProps) {
  const { routes, index } = navigationState;
  const inset = isCalm ? 16 : 0;
  const width = (layout.width - 2 * inset) / routes.length;
  return (
    <View role="tablist" style={[styles.bar, { marginHorizontal: inset }]}>
      {routes.map(({ key, title }, place) => (
        <Tab
          key={key}
          id={key}
          title={title}
          isOpen={place === index}
          isFaint={!isCalm && place !== index}
          onOpen={jumpTo}
        />
      ))}
      <Animated.View
        style={[styles.line, { width, transform: [{ translateX: Animated.multiply(position, width) }] }]}
      />
    </View>
  );
}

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
