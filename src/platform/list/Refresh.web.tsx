import { type ReactNode, useEffect, useEffectEvent, useRef, useState } from 'react';
import { ActivityIndicator, type StyleProp, View, type ViewStyle } from 'react-native';

import type { RefreshProps } from './types';

/** A scroll view wraps itself in its refresh control; the long list puts it inside, without children. */
interface Props extends RefreshProps {
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

const pullToRefresh = 60;

/** React Native for the web leaves the pull out. */
export function Refresh({ refreshing, onRefresh, enabled = true, children, style }: Props) {
  const mark = useRef<HTMLDivElement>(null);
  const [pull, setPull] = useState(0);
  const isWrapping = children !== undefined;
  const canPull = useEffectEvent(() => enabled && !refreshing);
  const refresh = useEffectEvent(() => onRefresh?.());

  useEffect(() => {
    const scroller = isWrapping ? mark.current?.nextElementSibling : mark.current?.parentElement;
    if (!(scroller instanceof HTMLElement)) return;
    let startY: number | undefined;
    let pulled = 0;
    const show = (distance: number) => {
      pulled = distance;
      setPull(Math.min(distance, pullToRefresh));
    };
    const start = ({ touches }: TouchEvent) => {
      startY = canPull() && scroller.scrollTop <= 0 ? touches[0]?.clientY : undefined;
    };
    const move = (event: TouchEvent) => {
      const y = event.touches[0]?.clientY;
      if (startY === undefined || y === undefined) return;
      // The finger moves twice as far as what it pulls.
      const distance = scroller.scrollTop > 0 ? 0 : Math.max(0, (y - startY) / 2);
      if (distance > 0 && event.cancelable) event.preventDefault();
      if (distance !== pulled) show(distance);
    };
    const end = () => {
      if (pulled >= pullToRefresh) refresh();
      startY = undefined;
      show(0);
    };
    const listening = new AbortController();
    const { signal } = listening;
    scroller.addEventListener('touchstart', start, { signal, passive: true });
    scroller.addEventListener('touchmove', move, { signal, passive: false });
    scroller.addEventListener('touchend', end, { signal });
    scroller.addEventListener('touchcancel', end, { signal });
    return () => listening.abort();
  }, [isWrapping]);

  const spinner = (
    <div ref={mark} style={{ position: 'sticky', top: 0, height: 0, zIndex: 1 }}>
      <div style={{ height: refreshing ? pullToRefresh : pull, overflow: 'hidden', display: 'grid' }}>
        <ActivityIndicator accessibilityLabel="refresh" />
      </div>
    </div>
  );
  if (!isWrapping) return spinner;
  return (
    <View style={[style, { flex: 1 }]}>
      {spinner}
      {children}
    </View>
  );
}
