import { StyleSheet, View } from 'react-native';

import { CImage, type IconSpec } from '../core/CImage';
import { NewTouchableScale } from '../core/touchables';

interface Props extends IconSpec {
  /** The ground at rest and at the peak of a press. */
  normalColor?: string;
  activeColor?: string;
}

/** An icon at the end of a bar. */
export function BarAction({ src, size, onPress, disable, accessibilityLabel, ...colors }: Props) {
  return (
    <NewTouchableScale
      onPress={onPress}
      disable={disable}
      hitSlop={2}
      accessibilityLabel={accessibilityLabel}
      {...colors}
    >
      <CImage src={src} size={size} padding={8} />
    </NewTouchableScale>
  );
}

export function BarActions({ actions, ...colors }: { actions: readonly IconSpec[] } & Omit<Props, keyof IconSpec>) {
  return (
    <View style={styles.row}>
      {/* Counted from the end, where they stand: one that comes before a pressed icon leaves it the press. */}
      {actions.map((action, index) => (
        <BarAction key={actions.length - index} {...action} {...colors} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', gap: 8 } });
