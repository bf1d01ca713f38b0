import { useImperativeHandle, useLayoutEffect, useRef } from 'react';

import type { ListHandle, ListProps } from './types';

type Given<Item> = Pick<ListProps<Item>, 'ref' | 'data' | 'dataKey' | 'keyExtractor' | 'renderItem'>;

/** How all our lists behave. */
export function useOwnWays<Item>({ ref, data, dataKey, keyExtractor, renderItem }: Given<Item>) {
  const list = useRef<ListHandle>(null);
  useImperativeHandle(ref, () => list.current!, []);

  const drawnKey = useRef(dataKey);
  useLayoutEffect(() => {
    const isOther = drawnKey.current !== undefined && drawnKey.current !== dataKey;
    if (isOther) void list.current?.scrollToOffset({ offset: 0, animated: false });
    drawnKey.current = dataKey;
  }, [dataKey]);

  const drawn = useRef(data);
  useLayoutEffect(() => {
    drawn.current = data;
  }, [data]);
  const keyAt = (rows: readonly Item[], index: number) => rows[index] && keyExtractor(rows[index], index);
  /**
   * Whoever is at the top sees what comes there. Else the list holds on to the first row in view that still stands above the same
   * one: it would follow a row that moves, as a room does with a new message.
   */
  const keepsPlace = (item: Item, index: number, rows: readonly Item[]) => {
    if (list.current?.getState().isAtStart) return false;
    const key = keyExtractor(item, index);
    const before = drawn.current.findIndex((row, place) => keyExtractor(row, place) === key);
    return keyAt(rows, index + 1) === keyAt(drawn.current, before + 1);
  };
  return {
    ref: list,
    // The library's own would hide all rows for a moment.
    dataKey: undefined,
    // The library draws a row again only when this or its item changes.
    extraData: renderItem,
    maintainVisibleContentPosition: { data: true, shouldRestorePosition: keepsPlace },
  };
}
