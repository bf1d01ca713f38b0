import { useReducedMotion } from 'react-native-reanimated';

export type Place = number | `${number}%`;

/** Moves evenly sideways, over and over, but not for those who want nothing to move. */
export const useDrift = (from: Place, to: Place, animationDuration: number) =>
  useReducedMotion()
    ? undefined
    : ({
        animationName: { from: { transform: [{ translateX: from }] }, to: { transform: [{ translateX: to }] } },
        animationDuration,
        animationTimingFunction: 'linear',
        animationIterationCount: 'infinite',
      } as const);
