/** The current look, as screens take it. */
export {
  BadgeColors,
  ButtonColors,
  CategoryColors,
  ContainerColors,
  IconColors,
  Light,
  NeutralColor,
  TextColors,
} from '../core/colors';
export { extractMargin, extractPadding } from '../core/sides';
export { ButtonSizeMap, IconSizeMap, ListItemPaddingVerticalMap, ListItemSizeMap } from '../core/sizes';
export {
  AlertColor,
  BrandColor,
  freeInstituteLogoGradient,
  freeInstituteLogoGradientKeyList,
  SubColor,
} from './colors';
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
export { Icon, icon, type IconName } from '../core/Icon';
export { Page } from '../core/Page';
export { ProfileImage } from '../core/ProfileImage';
export { Skeleton } from '../core/Skeleton';
export { SvgImage } from '../core/SvgImage';
export type { TextSegment } from '../core/text';
export { NewTouchableScale } from '../core/touchables';
export { ActionSheet, type ActionSheetProps, type ActionSheetSection } from './ActionSheet';
export { Badge, NewBadge } from './Badge';
export { Banner } from './Banner';
export { BarAction } from './BarAction';
export { Bar } from './Bar';
export { Blank } from './Blank';
export { ButtonA, ButtonB, ButtonC, SquircleIconButton } from './buttons';
export { dialogButton } from './DialogButton';
export { CodeBlock } from './CodeBlock';
export { CreateForm } from './CreateForm';
export { Col, Div, Row } from './Div';
export { Dialog, type DialogProps } from './Dialog';
export { DialogDropdown } from './DialogDropdown';
export { Divider } from './Divider';
export { Dropdown } from './Dropdown';
export { FloatingButton } from './FloatingButton';
export { Menu, type MenuProps } from './Menu';
export { menuRow } from './menuRow';
export { showMenu } from './showMenu';
export { NavigationBar } from './NavigationBar';
export { Spinner, SpinnerScreen } from './Spinner';
export { SwitchA } from './SwitchA';
export { TEXT_INPUT_SIZE_MAP, TextInputA } from './TextInputA';
export { TextInputTitle } from './TextInputTitle';
export { TopBar } from './TopBar';
export { TransparentBar } from './TransparentBar';
