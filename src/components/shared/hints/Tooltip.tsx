import { StyleSheet, TouchableOpacity, View } from 'react-native';

import { NeutralColor, TitleS } from '../../QuorvelDesign';
import { Pointer } from './Pointer';
import { useHint } from './useHint';

interface Props {
  storageKey: string;
  title: string;
  /** Where the hint points from what it explains: it stands at the left and points right. */
  position: 'right';
}

const GREY = NeutralColor['neutral-30'];

/** A grey pill that explains the icon beside it, until it is tapped. */
export function Tooltip({ storageKey, title }: Props) {
  const { isVisible, dismiss } = useHint(storageKey);
  if (!isVisible) return null;
  return (
    <TouchableOpacity accessibilityRole="button" hitSlop={5} onPress={dismiss} style={styles.row}>
      <View style={styles.pill}>
        <TitleS color="neutral-95" textAlign="center">
          {title}
        </TitleS>
      </View>
      <Pointer to="right" color={GREY} base={12} />
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  pill: {
    flexShrink: 1,
    minHeight: 34,
    marginRight: -3,
    paddingHorizontal: 8,
    borderRadius: 12,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: GREY,
  },
});
