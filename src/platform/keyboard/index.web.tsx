import { type ReactNode, useEffect, useState } from 'react';
import { ScrollView, View } from 'react-native';

import { onDispatched } from '../record';
import type { KeyboardFooterProps, KeyboardScrollViewProps, KeyboardSpacerProps } from './types';

/** A browser has no keyboard on its screen. Tests dispatch a "keyboard" event with a height as its detail, 0 to hide. */
function useKeyboardHeight() {
  const [height, setHeight] = useState(0);
  useEffect(() => onDispatched('keyboard', setHeight), []);
  return height;
}

export const useIsKeyboardShown = (): boolean => useKeyboardHeight() > 0;

export const raiseKeyboard = () => {};

export const KeyboardProvider = ({ children }: { children: ReactNode }) => children;

export const KeyboardScrollView = ({ bottomOffset: _offset, ...props }: KeyboardScrollViewProps) => (
  <ScrollView {...props} />
);

export function KeyboardSpacer({ offset = 0 }: KeyboardSpacerProps) {
  const height = useKeyboardHeight();
  return <div style={{ flexShrink: 0, height: height && Math.max(0, height + offset) }} />;
}

export const KeyboardFooter = ({ roomBelow = 0, ...props }: KeyboardFooterProps) => (
  <>
    <View {...props} />
    <KeyboardSpacer offset={-roomBelow} />
  </>
);
