import { View } from 'react-native';

import type { Drawing } from '../../pictures/types';
import { pictureEdges, type PictureSize } from './CImage';
import type { ResizeMode } from './FetchImage';

interface Props {
  source: Drawing;
  size?: PictureSize;
  /** Used when there is no `size`; with a resize mode, the drawing's own proportions. */
  width?: number;
  height?: number;
  /** Whichever is given, the drawing fills the room it has in its own proportions. */
  resizeMode?: ResizeMode;
}

/** A drawing of the app that is no icon: it has proportions of its own, and may fill the room it has. */
export function SvgImage({ source: { default: Drawn }, size, width = 0, height = 0, resizeMode }: Props) {
  if (!resizeMode) {
    const box = size ? pictureEdges(size) : { width, height };
    return <Drawn width={box.width} height={box.height} />;
  }
  return (
    <View
      style={[
        width >= height && { width: '100%' },
        width <= height && { height: '100%' },
        width !== height && { aspectRatio: width / height },
      ]}
    >
      <Drawn width="100%" height="100%" viewBox={`0 0 ${width} ${height}`} />
    </View>
  );
}
