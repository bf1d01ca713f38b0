import { WeightedBodyM } from '../QuorvelDesign/typography';
import { generateHighlightText } from './highlight';

export interface Highlighted {
  /** One text, or one for each line. */
  text: string | readonly string[];
  /** Words that stand out at their first occurrence. */
  highlight?: readonly string[] | null;
}

/** Texts of a notification. Only a single one can be faint. */
export function HighlightedText({ text: { text, highlight }, isFaint }: { text: Highlighted; isFaint: boolean }) {
  const isSingle = typeof text === 'string';
  const color = isSingle && isFaint ? 'neutral-40' : 'neutral-10';
  return (isSingle ? [text] : text).map((line, index) => (
    <WeightedBodyM key={index} numberOfLines={isSingle ? 3 : 2}>
      {generateHighlightText(line, highlight).map(({ value, isHighlighted }) => ({
        value,
        color,
        bold: isHighlighted ? 'semi-bold' : 'regular',
      }))}
    </WeightedBodyM>
  ));
}
