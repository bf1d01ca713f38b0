import type { ScrollViewProps, ViewStyle } from 'react-native';

// In a browser the styles do it.
export const restOnRows = (_rowHeight: number): Pick<ScrollViewProps, 'snapToInterval' | 'decelerationRate'> => ({});

export const restingList: ViewStyle & { scrollSnapType: string } = { scrollSnapType: 'y mandatory' };
export const restingRow: ViewStyle & { scrollSnapAlign: string } = { scrollSnapAlign: 'center' };
