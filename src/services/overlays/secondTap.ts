/** The second tap of a nervous finger comes within so many milliseconds after the first. */
export const SECOND_TAP = 250;
