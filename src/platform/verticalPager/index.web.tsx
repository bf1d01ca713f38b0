import { Children, useRef } from 'react';

import type { VerticalPagerProps } from './types';
import { useTurns } from './useTurns';

/** Pages one above the other, each as large as the pager. */
export function VerticalPager(props: VerticalPagerProps) {
  const pager = useRef<HTMLDivElement>(null);
  const { onTouch, onArrive } = useTurns(props, 0, (page) => {
    const { current: element } = pager;
    element?.scrollTo({ top: page * element.clientHeight, behavior: 'smooth' });
  });
  return (
    <div
      ref={pager}
      tabIndex={0}
      style={{ flex: 1, minHeight: 0, overflowY: 'auto', scrollSnapType: 'y mandatory' }}
      onTouchMove={onTouch}
      onWheel={onTouch}
      onScrollEnd={({ currentTarget: { scrollTop, clientHeight } }) => onArrive(Math.round(scrollTop / clientHeight))}
    >
      {Children.map(props.children, (child) => (
        <div
          style={{
            height: '100%',
            display: 'flex',
            flexDirection: 'column',
            scrollSnapAlign: 'start',
            scrollSnapStop: 'always',
          }}
        >
          {child}
        </div>
      ))}
    </div>
  );
}
