interface Piece {
  value: string;
  isHighlighted: boolean;
}

/** Cuts a text so that the first occurrence of each word stands for itself. */
export function generateHighlightText(text: string, words?: readonly string[] | null): Piece[] {
  const ranges = (words ?? [])
    .filter(Boolean)
    .map((word) => ({ start: text.indexOf(word), length: word.length }))
    .filter(({ start }) => start >= 0)
    .sort((a, b) => a.start - b.start);
  const pieces: Piece[] = [];
  let at = 0;
  const cut = (end: number, isHighlighted: boolean) => {
    if (end > at) pieces.push({ value: text.slice(at, end), isHighlighted });
    at = Math.max(at, end);
  };
  for (const { start, length } of ranges) {
    cut(start, false);
    cut(start + length, true);
  }
  cut(text.length, false);
  return pieces;
}
