import { StyleSheet, View } from 'react-native';

import { CImage, type IconSpec } from '../core/CImage';
import { BadgeColors, CategoryColors, ContainerColors, TextColors, type HexColor } from '../core/colors';
import type { TextSegment } from '../core/text';
import { BrandColors } from './colors';
import { CaptionText1 } from './typography';

type Pair = [ground: string, text: HexColor];

const grey: Pair = [ContainerColors.f2f3f7, TextColors.light.secondary];
const blue: Pair = [BadgeColors.blue, CategoryColors.sea[400]];
const red: Pair = [BadgeColors.red, BrandColors.light];
const green: Pair = [BadgeColors.green, CategoryColors.emeraldGreen[400]];

const colors = {
  DURATION: grey,
  CATEGORY: grey,
  ENDED: grey,
  TIME_LEFT: grey,
  SCHEDULED: blue,
  VOD: blue,
  LIVE_SESSION: blue,
  ZOOM: [BadgeColors.skyblue, CategoryColors.sky[400]],
  INCORRECT: red,
  CONTENT_STATE_ON_AIR: red,
  CONTENT_STATE_ON_GOING: red,
  CONTENT_STATE_DELAYING: [BadgeColors.yellow, '#131417'],
  ROLE_ADMIN: [BadgeColors.orange, CategoryColors.pitch[300]],
  ROLE_INSTITUTE_ADMIN: [BadgeColors.purple, CategoryColors.greenPurple[200]],
  CORRECT: green,
  ROLE_PARTICIPANT: green,
} satisfies Record<string, Pair>;

interface Props {
  /** A segment brings its own colour and leaves the ground to `backgroundColor`. */
  text: string | TextSegment;
  type?: keyof typeof colors;
  inactive?: boolean;
  icon?: IconSpec;
  backgroundColor?: string;
}

/** A small coloured label. */
export function BadgeA({ text, type, inactive, icon, backgroundColor }: Props) {
  const [ground, color] = typeof text === 'string' ? (type && !inactive ? colors[type] : grey) : [];
  return (
    <View style={[styles.badge, { backgroundColor: backgroundColor ?? ground }]}>
      {icon && <CImage src={icon.src} size={icon.size} />}
      {type === 'CONTENT_STATE_ON_AIR' && <View style={styles.onAir} />}
      <CaptionText1 color={color} bold="semi-bold">
        {text}
      </CaptionText1>
    </View>
  );
}

const styles = StyleSheet.create({
  badge: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    paddingHorizontal: 8,
    paddingVertical: 2,
    marginRight: 4,
    borderRadius: 4,
  },
  onAir: { width: 8, height: 8, borderRadius: 4, backgroundColor: BrandColors.light },
});
