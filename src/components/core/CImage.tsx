import { View } from 'react-native';

import type { Drawing, Picture } from '../../pictures/types';
import { FetchImage, type ResizeMode } from './FetchImage';
import { extractPadding, type Sides } from './sides';
import { IconSizeMap, type IconSize } from './sizes';

/** A picture of the app, an address, or a path on the file base. */
export type PictureSource = Picture | string;

export type PictureState = 'normal' | 'enabled' | 'disabled' | 'selected' | 'pressed' | 'progress' | 'abnormal';
/** One picture for each state; where a state has none, the `enabled` or `normal` one shows. */
type PictureStates = { [state in PictureState]?: PictureSource };

export type PictureSize = IconSize | { width: number; height: number };

/** The icon of a button, a bar, a row or a field; each reads the fields it needs. */
export interface IconSpec {
  src: PictureSource | PictureStates;
  size?: PictureSize;
  /** The side of the label. */
  position?: 'left' | 'right';
  onPress?: () => void;
  shape?: 'squircle' | 'circle' | 'square';
  /** The icon's own action is off. */
  disable?: boolean;
  /** What a screen reader calls the icon where it is a control of its own. */
  accessibilityLabel?: string;
}

interface Props {
  src: IconSpec['src'];
  size?: PictureSize;
  state?: PictureState;
  resize?: ResizeMode;
  padding?: Sides;
  onLoadError?: () => void;
}

export const pictureEdges = (size: PictureSize) =>
  typeof size === 'string' ? { width: IconSizeMap[size], height: IconSizeMap[size] } : size;

export const isDrawing = (source: object | string | number): source is Drawing =>
  typeof source === 'object' && 'default' in source;

const hasStates = (src: IconSpec['src']): src is PictureStates =>
  typeof src === 'object' && ('enabled' in src || 'normal' in src);

/** An icon or another small picture, chosen by a state. */
export function CImage({ src, size = 'medium', state = 'normal', resize, padding, onLoadError }: Props) {
  const source = hasStates(src) ? (src[state] ?? src.enabled ?? src.normal) : src;
  if (source === undefined) return null;
  const { width, height } = pictureEdges(size);
  const picture = isDrawing(source) ? (
    <source.default width={width} height={height} />
  ) : (
    <FetchImage source={source} style={{ width, height }} resizeMode={resize} onError={onLoadError} />
  );
  return padding === undefined ? picture : <View style={extractPadding(padding)}>{picture}</View>;
}
