/** More than anybody writes. */
const MOST = 500;

/**
 * A text as it is drawn, with all its words. Thousands of line breaks would bury what stands below, and an iPhone runs out
 * of memory for a text so high.
 */
export const withFewBreaks = (text: string) =>
  text
    .replace(/\n(?:[^\S\n]*\n){3,}/g, '\n\n\n')
    .split('\n')
    .reduce((drawn, line, place) => drawn + (place < MOST ? '\n' : ' ') + line);
