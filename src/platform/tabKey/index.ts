import type { HoldTabKey } from './types';

/** iOS does so by itself, Android by `modules/reach`. */
export const holdTabKey: HoldTabKey = () => () => {};
