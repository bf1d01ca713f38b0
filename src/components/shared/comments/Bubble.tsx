import type { ReactNode } from 'react';
import { Pressable, StyleSheet, useWindowDimensions, type ViewStyle } from 'react-native';

import { BoxHold } from '../../core/hold';

interface Props {
  isMine: boolean;
  /** The ground of one's own bubbles and of others'. */
  grounds: { mine: string; theirs: string };
  /** Takes all the width that it may have. */
  isWide?: boolean;
  style?: ViewStyle;
  onLongPress?: () => void;
  children: ReactNode;
}

/** The box of what somebody says: its square corner points at who says it. */
export function Bubble({ isMine, grounds, isWide = false, style, onLongPress, children }: Props) {
  const maxWidth = Math.floor(useWindowDimensions().width * 0.72);
  return (
    <Pressable
      focusable={false}
      onLongPress={onLongPress}
      style={[
        styles.bubble,
        isMine
          ? { borderTopRightRadius: 0, backgroundColor: grounds.mine }
          : { borderTopLeftRadius: 0, backgroundColor: grounds.theirs },
        isWide ? { width: maxWidth } : { maxWidth },
        style,
      ]}
    >
      <BoxHold value={onLongPress}>{children}</BoxHold>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  bubble: { paddingHorizontal: 12, paddingVertical: 8, borderRadius: 12 },
});
