import type { HoldTabKey } from './types';

/** Phones do so by themselves, Android by `modules/reach`. */
export const holdTabKey: HoldTabKey = () => () => {};
