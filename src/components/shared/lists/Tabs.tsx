import type { ReactNode } from 'react';
import { TouchableOpacity, View, type ViewStyle } from 'react-native';

interface Props<Tab> {
  tabs: readonly Tab[];
  shown: Tab;
  onShow: (tab: Tab) => void;
  /** Of the row, of each tab, and what lies over that of the shown one. */
  look: Record<'tabs' | 'tab' | 'shown', ViewStyle>;
  children: (tab: Tab, isShown: boolean) => ReactNode;
}

/** Chooses what a list shows. */
export const Tabs = <Tab extends string>({ tabs, shown, onShow, look, children }: Props<Tab>) => (
  <View role="tablist" style={look.tabs}>
    {tabs.map((tab) => (
      <TouchableOpacity
        key={tab}
        accessibilityRole="tab"
        aria-selected={tab === shown}
        onPress={() => onShow(tab)}
        style={[look.tab, tab === shown && look.shown]}
      >
        {children(tab, tab === shown)}
      </TouchableOpacity>
    ))}
  </View>
);
