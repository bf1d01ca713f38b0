import type { ScrollViewProps, ViewStyle } from 'react-native';

/** Lets a list come to rest on a row only. */
export const restOnRows = (rowHeight: number): Pick<ScrollViewProps, 'snapToInterval' | 'decelerationRate'> => ({
  snapToInterval: rowHeight,
  decelerationRate: 'fast',
});

export const restingList: ViewStyle = {};
export const restingRow: ViewStyle = {};
