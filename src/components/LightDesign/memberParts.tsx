import { StyleSheet, View } from 'react-native';

import type { Bitmap } from '../../pictures';
import { IconColors } from '../core/colors';
import type { ListItemSize } from '../core/sizes';
import type { TextSegment } from '../core/text';

/** What the rows of members have in common. */
export interface MemberProps {
  size?: ListItemSize;
  profilePath?: Bitmap | string | null;
  isAnonymous?: boolean;
  /** The name. */
  label1: TextSegment;
  label2?: TextSegment;
}

/** Between two labels. */
export const Dot = () => <View style={styles.dot} />;

const styles = StyleSheet.create({
  dot: {
    width: 4,
    height: 4,
    borderRadius: 2,
    marginHorizontal: 4,
    alignSelf: 'center',
    backgroundColor: IconColors.light.disabled,
  },
});
