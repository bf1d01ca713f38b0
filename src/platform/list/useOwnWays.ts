import { useImperativeHandle, useLayoutEffect, useRef } from 'react';

import type { ListHandle, ListProps } from './types';

type Given<Item> = Pick<ListProps<Item>, 'ref' | 'dataKey' | 'renderItem'>;

/** How all our lists behave. */
export function useOwnWays<Item>({ ref, dataKey, renderItem }: Given<Item>) {
  const list = useRef<ListHandle>(null);
  useImperativeHandle(ref, () => list.current!, []);

  const drawnKey = useRef(dataKey);
  useLayoutEffect(() => {
    const isOther = drawnKey.current !== undefined && drawnKey.current !== dataKey;
    if (isOther) void list.current?.scrollToOffset({ offset: 0, animated: false });
    drawnKey.current = dataKey;
  }, [dataKey]);

  /** Whoever is at the top sees what comes there. */
  const keepsPlace = () => !list.current?.getState().isAtStart;
  return {
    ref: list,
    // The library's own would hide all rows for a moment.
    dataKey: undefined,
    // The library draws a row again only when this or its item changes.
    extraData: renderItem,
    maintainVisibleContentPosition: { data: true, shouldRestorePosition: keepsPlace },
  };
}
