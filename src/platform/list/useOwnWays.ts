import { useImperativeHandle, useLayoutEffect, useRef } from 'react';

import type { ListHandle, ListProps } from './types';

type Given<Item> = Pick<ListProps<Item>, 'ref' | 'dataKey' | 'renderItem' | 'onStartReached'>;

/** How all our lists behave. */
export function useOwnWays<Item>({ ref, dataKey, renderItem, onStartReached }: Given<Item>) {
  const list = useRef<ListHandle>(null);
  useImperativeHandle(ref, () => list.current!, []);

  const drawnKey = useRef(dataKey);
  useLayoutEffect(() => {
    const isOther = drawnKey.current !== undefined && drawnKey.current !== dataKey;
    if (isOther) void list.current?.scrollToOffset({ offset: 0, animated: false });
    drawnKey.current = dataKey;
  }, [dataKey]);

  // Where older rows come on top, the top is no place to see news.
  const keepsPlace = () => Boolean(onStartReached) || !list.current?.getState().isAtStart;
  return {
    ref: list,
    // The library's own would hide all rows for a moment.
    dataKey: undefined,
    // The library draws a row again only when this or its item changes.
    extraData: renderItem,
    maintainVisibleContentPosition: { data: true, shouldRestorePosition: keepsPlace },
  };
}
