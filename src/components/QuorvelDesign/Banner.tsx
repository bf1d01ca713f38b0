import { StyleSheet, View } from 'react-native';

import { CImage, type IconSpec } from '../core/CImage';
import { extractMargin, type Sides } from '../core/sides';
import type { TextSegment } from '../core/text';
import { TitleS } from './typography';

interface Props {
  title: string | TextSegment;
  /** At most three; the first of each side stands next to the title. */
  icons: readonly IconSpec[];
  backgroundColor: string;
  margin?: Sides;
}

/** A rounded strip that tells what is special about something. */
export function Banner({ title, icons, backgroundColor, margin }: Props) {
  if (icons.length > 3) throw new Error('Banner can only contain three icons.');
  const isRight = ({ position }: IconSpec) => position === 'right';
  const draw = ({ src, size }: IconSpec, index: number) => <CImage key={index} src={src} size={size} />;
  return (
    <View style={[styles.strip, { backgroundColor }, extractMargin(margin)]}>
      {icons
        .filter((icon) => !isRight(icon))
        .map(draw)
        .reverse()}
      <TitleS fillWidth color="neutral-100">
        {title}
      </TitleS>
      {icons.filter(isRight).map(draw)}
    </View>
  );
}

const styles = StyleSheet.create({
  strip: {
    flexDirection: 'row',
    alignItems: 'center',
    flexShrink: 1,
    gap: 8,
    paddingHorizontal: 12,
    paddingVertical: 8,
    borderRadius: 20,
  },
});
