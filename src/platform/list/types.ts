import type { LegendListProps, LegendListRef } from '@legendapp/list/react-native';
import type { ComponentType, ReactElement, Ref } from 'react';
import type { RefreshControlProps, ScrollViewProps, StyleProp, ViewStyle } from 'react-native';

export type ListHandle = LegendListRef;

type Passed<Item> = Pick<
  LegendListProps<Item>,
  | 'estimatedItemSize'
  | 'getItemType'
  | 'initialScrollAtEnd'
  | 'ListEmptyComponent'
  | 'ListFooterComponent'
  | 'ListHeaderComponent'
  | 'maintainScrollAtEnd'
  | 'onEndReached'
  | 'onReady'
  | 'onEndReachedThreshold'
  | 'onScroll'
  | 'stickyHeaderIndices'
> &
  Pick<ScrollViewProps, 'scrollEventThrottle'>;

export interface ListProps<Item> extends Passed<Item> {
  ref?: Ref<ListHandle>;
  style?: StyleProp<ViewStyle>;
  contentContainerStyle?: StyleProp<ViewStyle>;
  ListFooterComponentStyle?: StyleProp<ViewStyle>;
  data: readonly Item[];
  /** What the rows answer, such as a search text. Those of another begin at the top. */
  dataKey?: string;
  keyExtractor: (item: Item, index: number) => string;
  /** Rows draw again when this is another function: React Compiler makes a new one when something that it reads changes. */
  renderItem: (row: { item: Item; index: number }) => ReactElement | null;
  /** A row component is used again for other items: it must keep no state of its own. */
  recycleItems?: boolean;
  refreshControl?: ReactElement<RefreshProps>;
}

export type RefreshProps = Pick<RefreshControlProps, 'refreshing' | 'onRefresh' | 'enabled'>;
export type Refresh = ComponentType<RefreshProps>;
