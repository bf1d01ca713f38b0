import { LegendList } from '@legendapp/list/react-native';

import { css } from './css';
import { StillWhileHidden } from './StillWhileHidden';
import type { ListProps } from './types';
import { useOwnWays } from './useOwnWays';

export { Refresh } from './Refresh';
export type { ListHandle, ListProps } from './types';

export function List<Item>({
  recycleItems = false,
  style,
  contentContainerStyle,
  ListFooterComponentStyle,
  ...props
}: ListProps<Item>) {
  const ways = useOwnWays(props);
  const [sticky = 0] = props.stickyHeaderIndices ?? [];
  return (
    <StillWhileHidden list={ways.ref}>
      <LegendList
        {...props}
        {...ways}
        // Has it look again where the sticky row stands: while a screen is hidden, what is above that has no height.
        onItemSizeChanged={({ index }) => {
          if (index < sticky) setTimeout(() => ways.ref.current?.reportContentInset(null));
        }}
        recycleItems={recycleItems}
        style={css([styles.scroller, style])}
        contentContainerStyle={css([props.data.length === 0 && styles.column, contentContainerStyle])}
        ListFooterComponentStyle={css(ListFooterComponentStyle)}
        // Whoever uses a keyboard scrolls also where nothing can be pressed.
        tabIndex={0}
      />
    </StillWhileHidden>
  );
}

const styles = {
  /** As every scroll view of a phone does it. */
  scroller: { flexGrow: 1, flexShrink: 1 },
  /** What an empty list shows may use all of its height. */
  column: { display: 'flex', flexDirection: 'column', minHeight: '100%' },
} as const;
