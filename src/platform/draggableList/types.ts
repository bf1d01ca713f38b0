import type { ReactElement, ReactNode, Ref } from 'react';
import type { StyleProp, TextInput, ViewStyle } from 'react-native';

import type { RefreshProps } from '../list/types';

export interface DraggableListHandle {
  scrollToEnd: () => void;
  /** Brings a field of the list near the top of the screen, where no keyboard covers it. */
  raise: (field: TextInput) => void;
}

/** For lists of up to some two hundred rows: all of them are drawn. */
export interface DraggableListProps<Item> {
  ref?: Ref<DraggableListHandle>;
  data: readonly Item[];
  keyExtractor: (item: Item) => string;
  renderItem: (item: Item) => ReactElement;
  /** Whether a row that is held for a moment can be moved. */
  canDrag: boolean;
  /** Tells the new order, and where the row lay before and lies now. */
  onDrop: (data: Item[], from: number, to: number) => void;
  /** The end is no further away than what the list shows at once; told once for each length of the data. */
  onEndReached?: () => void;
  onScroll?: (offset: number) => void;
  refreshControl?: ReactElement<RefreshProps>;
  footer?: ReactNode;
  style?: StyleProp<ViewStyle>;
}
