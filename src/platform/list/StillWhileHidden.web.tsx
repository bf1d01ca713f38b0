import type { LegendListRef } from '@legendapp/list/react-native';
import { NavigationContext } from '@react-navigation/native';
import { memo, type ReactElement, type RefObject, use, useEffect, useState } from 'react';

type List = RefObject<LegendListRef | null>;

const isHidden = (list: List) =>
  (list.current?.getScrollableNode() as Element | undefined)?.checkVisibility() === false;

interface Props {
  list: List;
  children: ReactElement;
}

/**
 * Draws nothing anew on a screen that is hidden, or just about to be: its rows would have no height. The library would forget
 * where somebody was reading and draw all rows there are, until React gives up at about a hundred.
 */
export function StillWhileHidden({ list, children }: Props) {
  const navigation = use(NavigationContext);
  /** The screen has gone out of focus; if it still shows, it lies under a transparent one. */
  const [isBelow, setBelow] = useState(() => navigation?.isFocused() === false);
  const [isShowing, setShowing] = useState(true);
  useEffect(() => {
    const endings = [
      navigation?.addListener('blur', () => setBelow(true)),
      navigation?.addListener('focus', () => setBelow(false)),
    ];
    const observer = new ResizeObserver(() => setShowing(!isHidden(list)));
    observer.observe(list.current!.getScrollableNode() as Element);
    return () => {
      for (const end of endings) end?.();
      observer.disconnect();
    };
  }, [list, navigation]);
  const isLeaving = () => !isBelow && navigation?.isFocused() === false;
  return (
    <Still isShowing={isShowing} isStill={() => isLeaving() || isHidden(list)}>
      {children}
    </Still>
  );
}

interface StillProps {
  isShowing: boolean;
  isStill: () => boolean;
  children: ReactElement;
}

const Still = memo(
  ({ children }: StillProps) => children,
  (_, { isStill }) => isStill(),
);
