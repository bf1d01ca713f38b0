/** The light look: signing in, contents, quizzes and the older settings are drawn in it. */
export {
  BadgeColors,
  ButtonColors,
  CategoryColors,
  ContainerColors,
  IconColors,
  Light,
  TextColors,
} from '../core/colors';
export { extractMargin, extractPadding } from '../core/sides';
export { ButtonSizeMap, IconSizeMap, ListItemPaddingVerticalMap, ListItemSizeMap } from '../core/sizes';
export { BrandColors } from './colors';
export * from './typography';
export { CImage, type IconSpec } from '../core/CImage';
export { Page } from '../core/Page';
export type { TextSegment } from '../core/text';
export { TouchableScale } from '../core/touchables';
export { BadgeA } from './BadgeA';
export { BottomSheetWrapperA, type BottomSheetHandle } from './BottomSheetWrapperA';
export { ButtonA, ButtonB, ButtonC } from './buttons';
export { ChoiceRow } from './ChoiceRow';
export { DialogA } from './DialogA';
export { IconButton } from './IconButton';
export { ListItemA } from './ListItemA';
export { ListItemF, type ListItemFHandle } from './ListItemF';
export { ListItemG } from './ListItemG';
export { ListItemH } from './ListItemH';
export { ModalA } from './ModalA';
export { ModalB } from './ModalB';
export { NavigationSearchBar } from './NavigationSearchBar';
export { NavigationTitleBarA } from './NavigationTitleBarA';
export { ListItemC, ListItemD } from './olderRows';
export { ListItemI, ListItemJ } from './memberRows';
export { oneOf, PickerDone, PickerSheet } from './PickerSheet';
export { ProgressBarA, ProgressBarB } from './ProgressBar';
export { SearchBar } from './SearchBar';
export { SearchInput } from './SearchInput';
export { SheetLayer } from './SheetLayer';
export { TEXT_INPUT_SIZE_MAP, TextInputA } from './TextInputA';
export type { TextInputAHandle } from '../core/createTextInput';
export { TextInputB } from './TextInputB';
export { TextInputC } from './TextInputC';
export { TextInputD } from './TextInputD';
export { TextInputE } from './TextInputE';
