/** Milliseconds within which a second tap is taken for a part of a double tap, and ignored. */
export const SECOND_TAP = 250;
