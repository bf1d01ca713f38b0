import { Pressable, StyleSheet, View } from 'react-native';

import type { IconSpec } from '../core/CImage';
import { NeutralColor } from '../core/colors';
import type { TextSegment } from '../core/text';
import { BarActions } from './BarAction';
import { LabelL } from './typography';

interface Props {
  title?: string | TextSegment;
  onPressTitle?: () => void;
  actionGroup?: readonly IconSpec[];
}

/** A title row inside the content of a tab. */
export function TransparentBar({ title, onPressTitle, actionGroup = [] }: Props) {
  const label = (
    <LabelL accessibilityRole={onPressTitle ? undefined : 'header'} numberOfLines={1}>
      {title}
    </LabelL>
  );
  return (
    <View style={styles.row}>
      {onPressTitle ? (
        <Pressable onPress={onPressTitle} accessibilityRole="button" style={styles.title}>
          {label}
        </Pressable>
      ) : (
        <View style={styles.title}>{label}</View>
      )}
      <BarActions
        actions={actionGroup}
        normalColor={NeutralColor['neutral-90']}
        activeColor={NeutralColor['neutral-70']}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', height: 48, paddingHorizontal: 16 },
  title: { flex: 1, marginRight: 8, paddingVertical: 12 },
});
