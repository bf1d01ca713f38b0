import type { ReactNode } from 'react';
import { Pressable, StyleSheet, type ViewStyle } from 'react-native';

import { deviceInfo } from '../../../services/deviceInfo';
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
export const Bubble = ({ isMine, grounds, isWide = false, style, onLongPress, children }: Props) => (
  <Pressable
    focusable={false}
    onLongPress={onLongPress}
    style={[
      styles.bubble,
      isMine
        ? { borderTopRightRadius: 0, backgroundColor: grounds.mine }
        : { borderTopLeftRadius: 0, backgroundColor: grounds.theirs },
      isWide && styles.wide,
      style,
    ]}
  >
    <BoxHold value={onLongPress}>{children}</BoxHold>
  </Pressable>
);

const maxWidth = Math.floor(deviceInfo.size.width * 0.72);

const styles = StyleSheet.create({
  bubble: { maxWidth, paddingHorizontal: 12, paddingVertical: 8, borderRadius: 12 },
  wide: { width: maxWidth },
});
