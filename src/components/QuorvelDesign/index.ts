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
export { CImage, type IconSpec } from '../core/CImage';
export { FetchImage, ResizeMode } from '../core/FetchImage';
export { ProfileImage } from '../core/ProfileImage';
export { Skeleton } from '../core/Skeleton';
export { SvgImage } from '../core/SvgImage';
export type { TextSegment } from '../core/text';
export { NewTouchableScale } from '../core/touchables';
export { ActionSheet, type ActionSheetProps, type ActionSheetSection } from './ActionSheet';
export { Badge } from './Badge';
export { Banner } from './Banner';
export { Bar } from './Bar';
export { Blank } from './Blank';
export { ButtonA, ButtonB, ButtonC, SquircleIconButton } from './buttons';
export type { DialogButton } from './DialogButton';
export { CodeBlock } from './CodeBlock';
export { CreateForm } from './CreateForm';
export { Col, Div, Row } from './Div';
export { Dialog, type DialogProps } from './Dialog';
export { DialogDropdown } from './DialogDropdown';
export { Divider } from './Divider';
export { FloatingButton } from './FloatingButton';
export { Menu, type MenuProps } from './Menu';
export { NavigationBar } from './NavigationBar';
export { Spinner, SpinnerScreen } from './Spinner';
export { SwitchA } from './SwitchA';
export { TextInputA } from './TextInputA';
export { TextInputTitle } from './TextInputTitle';
export { TopBar } from './TopBar';
export { TransparentBar } from './TransparentBar';
