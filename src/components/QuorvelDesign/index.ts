/** The current look. */
export {
  AlertColor,
  BadgeColors,
  BrandColor,
  ButtonColors,
  CategoryColors,
  ContainerColors,
  extractMargin,
  extractPadding,
  freeInstituteLogoGradient,
  freeInstituteLogoGradientKeyList,
  IconColors,
  Light,
  NeutralColor,
  SubColor,
  TextColors,
} from './colors';
export { ButtonSizeMap, IconSizeMap, ListItemPaddingVerticalMap, ListItemSizeMap, TEXT_INPUT_SIZE_MAP } from './sizes';
export {
  BodyL,
  BodyM,
  DisplayL,
  DisplayM,
  DisplayS,
  FontStyles,
  HeadlineL,
  HeadlineM,
  HeadlineS,
  LabelL,
  LabelM,
  TitleL,
  TitleM,
  TitleS,
  TitleXL,
} from './typography';
export type { TextSegment } from '../core/text';
export { CImage, type IconSpec } from '../core/CImage';
export { FetchImage, ResizeMode } from '../core/FetchImage';
export { ProfileImage } from '../core/ProfileImage';
export { SvgImage } from '../core/SvgImage';
export { ButtonA, ButtonB, ButtonC, SquircleIconButton } from './buttons';
export { Badge } from './Badge';
export { Divider } from './Divider';
export { FloatingButton } from './FloatingButton';
export { NewTouchableScale } from '../core/touchables';
export { Menu, type MenuProps } from './Menu';
export { TextInputA } from './TextInputA';
export { Col, Div, Row } from './Div';
