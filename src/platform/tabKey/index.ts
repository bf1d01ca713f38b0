import type { HoldTabKey } from './types';

/** React Native lets no script hold the focus: with a keyboard, Android leads below an open layer. */
export const holdTabKey: HoldTabKey = () => () => {};
