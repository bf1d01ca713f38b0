/** The light look and, the oldest, the flat styles. */
export {
  BadgeColors,
  BrandColors,
  ButtonColors,
  CategoryColors,
  ContainerColors,
  extractMargin,
  extractPadding,
  IconColors,
  Light,
  TextColors,
} from './colors';
export { ButtonSizeMap, IconSizeMap, ListItemPaddingVerticalMap, ListItemSizeMap, TEXT_INPUT_SIZE_MAP } from './sizes';
export {
  BodyText1,
  BodyText2,
  BodyText3,
  ButtonText1,
  ButtonText2,
  CaptionText1,
  CaptionText2,
  FontStyles,
  HeadingText1,
  HeadingText2,
  HeadingText3,
  HeadingText4,
  HeadingText5,
  HeadingText6,
  SubtitleText1,
  SubtitleText2,
} from './typography';
export type { TextSegment } from '../core/text';
export { CImage, type IconSpec } from '../core/CImage';
export { ButtonA, ButtonB, ButtonC } from './buttons';
export { IconButton } from './IconButton';
export { TouchableScale } from '../core/touchables';
export { colorStyles, textStyles, viewStyles } from './FlatStyles';
export { TextInputA } from './TextInputA';
