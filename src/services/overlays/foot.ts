import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';

import { store, useAtomValue } from '../../state';
import { keyedAtom } from '../../state/keyedAtom';
import { deviceInfo } from '../deviceInfo';

const feet = keyedAtom<readonly { height: number }[]>('feet', []);

/** The height of all that stands at the foot of the open page. */
export const useRoomAtFoot = () => useAtomValue(feet).reduce((sum, { height }) => sum + height, 0);

/**
 * For the layout of what stands at the foot of a page, such as its button or the tabs: toasts are shown above it. It may
 * leave room below itself, by default that of the phone.
 */
export function useFoot(roomBelow = deviceInfo.safeAreaBottomSpace) {
  const [height, setHeight] = useState(0);
  useFocusEffect(
    useCallback(() => {
      if (height === 0) return undefined;
      const foot = { height: height + roomBelow };
      store.set(feet, (others) => [...others, foot]);
      return () => store.set(feet, (all) => all.filter((one) => one !== foot));
    }, [height, roomBelow]),
  );
  return ({ nativeEvent }: LayoutChangeEvent) => setHeight(nativeEvent.layout.height);
}
