import { LegendList } from '@legendapp/list/react-native';
import { RefreshControl } from 'react-native';

import type { ListProps, Refresh as RefreshType } from './types';
import { useOwnWays } from './useOwnWays';

export type { ListHandle, ListProps } from './types';

/** A long list that draws only the rows near the window. */
export function List<Item>({ recycleItems = false, contentContainerStyle, ...props }: ListProps<Item>) {
  return (
    <LegendList
      {...props}
      {...useOwnWays(props)}
      // Who has searched opens what was found with one tap.
      keyboardShouldPersistTaps="handled"
      recycleItems={recycleItems}
      contentContainerStyle={[props.data.length === 0 && fill, contentContainerStyle]}
    />
  );
}

/** What an empty list shows may use all of its height. */
const fill = { flexGrow: 1 };

/** Pull to refresh, as the `refreshControl` of a list or a scroll view. */
export const Refresh: RefreshType = RefreshControl;
