import { Pressable, StyleSheet, type PressableProps } from 'react-native';

import { CImage, type IconSpec } from '../core/CImage';
import { NeutralColor } from '../core/colors';
import type { TextSegment } from '../core/text';
import { LabelM } from './typography';

interface Props extends Pick<PressableProps, 'onPress' | 'onLayout'> {
  text: TextSegment;
  icon?: IconSpec;
}

/** A pill over the lower right corner of its parent. */
export function FloatingButton({ text, icon, ...events }: Props) {
  return (
    <Pressable accessibilityRole="button" {...events} style={styles.pill}>
      {icon && <CImage {...icon} />}
      <LabelM shrinkWidth margin={{ left: 8 }} color="neutral-100">
        {{ value: text.value }}
      </LabelM>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  pill: {
    position: 'absolute',
    bottom: 16,
    right: 16,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 20,
    paddingVertical: 16,
    borderRadius: 100,
    overflow: 'hidden',
    backgroundColor: NeutralColor['neutral-10'],
    shadowColor: '#000',
    shadowOffset: { width: 0, height: 1 },
    shadowOpacity: 0.22,
    shadowRadius: 2.22,
    elevation: 2,
  },
});
