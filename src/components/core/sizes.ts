/** Sizes in points, the same in every look. */
export const IconSizeMap = { small: 18, medium: 24, large: 32, xlarge: 48 } as const;

export const ButtonSizeMap = { small: 32, medium: 40, large: 48, xlarge: 56 } as const;

export const ListItemSizeMap = { small: 40, medium: 56, large: 64, xlarge: 72, xxlarge: 80, xxxlarge: 110 } as const;

export const ListItemPaddingVerticalMap = {
  small: 8,
  medium: 0,
  large: 0,
  xlarge: 0,
  xxlarge: 0,
  xxxlarge: 0,
} as const;

export type IconSize = keyof typeof IconSizeMap;
export type ButtonSize = keyof typeof ButtonSizeMap;
export type ListItemSize = keyof typeof ListItemSizeMap;
