import { StyleSheet } from 'react-native';

import { CImage, type IconSpec, type PictureSize, type PictureState } from '../core/CImage';
import { extractPadding, type Sides } from '../core/sides';
import { TouchableScale } from '../core/touchables';

interface Props {
  src: IconSpec['src'];
  size?: PictureSize;
  state?: PictureState;
  /** Changes the picture only; presses are still taken. */
  disable?: boolean;
  /** How far touch area and flash reach beyond the picture. */
  hitSlop?: Sides;
  onPress?: () => void;
  accessibilityLabel?: string;
}

export function IconButton({ src, size, state, disable, hitSlop, onPress, accessibilityLabel }: Props) {
  const picture = <CImage src={src} size={size} state={disable ? 'disabled' : state} />;
  if (!onPress) return picture;
  return (
    <TouchableScale
      onPress={onPress}
      hitSlop={hitSlop}
      accessibilityLabel={accessibilityLabel}
      containerStyle={[styles.box, extractPadding(hitSlop)]}
    >
      {picture}
    </TouchableScale>
  );
}

const styles = StyleSheet.create({ box: { flexShrink: 1, alignItems: 'center', justifyContent: 'center' } });
