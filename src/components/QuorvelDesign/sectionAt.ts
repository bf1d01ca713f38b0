/** Which section of a page is being read. Exactly on an edge, or where a top is not known yet (NaN), none is: -1. */
export function sectionAt(offset: number, tops: readonly number[]) {
  const ends = [...tops.slice(1), tops.length > 1 ? Infinity : NaN];
  return tops.findIndex((top, index) => (index === 0 || offset > top) && offset < (ends[index] ?? NaN));
}
