import { useEffect, useEffectEvent, useRef } from 'react';

import type { VerticalPagerProps } from './types';

/**
 * Tells two moves apart: the app turns to a page, or a finger brings one. While the app turns, pages that are passed or left
 * late say nothing, until the goal is reached or a finger stops the way there.
 */
export function useTurns({ page, onPage }: VerticalPagerProps, first: number, turnTo: (page: number) => void) {
  const shown = useRef(first);
  const goal = useRef<number>(undefined);
  const turn = useEffectEvent((to: number) => {
    if ((goal.current ?? shown.current) === to) return;
    goal.current = to;
    turnTo(to);
  });
  useEffect(() => turn(page), [page]);
  return {
    onTouch: () => {
      goal.current = undefined;
    },
    onArrive: (arrived: number) => {
      shown.current = arrived;
      if (goal.current !== undefined && goal.current !== arrived) return;
      goal.current = undefined;
      onPage(arrived);
    },
  };
}
