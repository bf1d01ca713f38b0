export { ButtonSizeMap, IconSizeMap, ListItemPaddingVerticalMap, ListItemSizeMap } from '../core/sizes';

/** Heights of the text field. */
export const TEXT_INPUT_SIZE_MAP = { small: 40, medium: 44 } as const;
