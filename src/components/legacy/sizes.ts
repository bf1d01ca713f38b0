export { ButtonSizeMap, IconSizeMap, ListItemPaddingVerticalMap, ListItemSizeMap } from '../core/sizes';

/** Heights of the text field. */
export const TEXT_INPUT_SIZE_MAP = { small: 32, medium: 40, large: 48, xlarge: 56 } as const;
