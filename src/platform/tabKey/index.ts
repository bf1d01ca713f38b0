import type { HoldTabKey } from './types';

/** A phone's system keeps its focus in the window. */
export const holdTabKey: HoldTabKey = () => () => {};
