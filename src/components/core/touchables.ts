import { createPressable } from './pressable';

/** Shrinks and flashes, and takes one tap at a time. */
export const TouchableScale = createPressable({ radius: 8, shrinks: true, guarded: true });

/** Only flashes, and takes every tap. */
export const NewTouchableScale = createPressable({ radius: 12, shrinks: false, guarded: false });
