import type { ReactNode } from 'react';
import { TouchableOpacity, type StyleProp, type ViewStyle } from 'react-native';

import { t } from '../../i18n';
import { SECOND_TAP } from '../../services/overlays/secondTap';

interface Props {
  /** What it takes out. */
  name: string;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

let removedAt = -Infinity;

/** Takes out one thing among others. The next one moves under the finger, and a nervous second tap would take that out too. */
export const RemoveButton = ({ name, onPress, ...look }: Props) => (
  <TouchableOpacity
    {...look}
    accessibilityRole="button"
    accessibilityLabel={t('name_remove', { name })}
    hitSlop={10}
    onPress={() => {
      // The phone's own clock may be set back, and nothing could be removed until it has caught up.
      if (performance.now() - removedAt < SECOND_TAP) return;
      removedAt = performance.now();
      onPress();
    }}
  />
);
