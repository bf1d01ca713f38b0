import { Children, useEffect, useRef } from 'react';

import type { VerticalPagerProps } from './types';

/** Pages one above the other, each as large as the pager. */
export function VerticalPager({ page, onPage, children }: VerticalPagerProps) {
  const pager = useRef<HTMLDivElement>(null);
  const shown = useRef(0);
  useEffect(() => {
    const { current: element } = pager;
    if (shown.current !== page) element?.scrollTo({ top: page * element.clientHeight, behavior: 'smooth' });
  }, [page]);
  return (
    <div
      ref={pager}
      tabIndex={0}
      style={{ flex: 1, minHeight: 0, overflowY: 'auto', scrollSnapType: 'y mandatory' }}
      // Pages that are only passed on the way are not told.
      onScrollEnd={({ currentTarget: { scrollTop, clientHeight } }) => {
        shown.current = Math.round(scrollTop / clientHeight);
        onPage(shown.current);
      }}
    >
      {Children.map(children, (child) => (
        <div style={{ height: '100%', display: 'flex', flexDirection: 'column', scrollSnapAlign: 'start' }}>
          {child}
        </div>
      ))}
    </div>
  );
}
