/** What a field takes of a change that makes its text too long: as much of the new letters as fits between the old ones. */
export function withinLimit(before: string, after: string, limit: number): string {
  const excess = after.length - limit;
  if (excess <= 0) return after;
  let kept = 0;
  while (kept < before.length && before.at(-1 - kept) === after.at(-1 - kept)) kept += 1;
  const end = after.length - kept;
  // Half of an emoji would be left.
  return after.slice(0, end - excess).replace(/[\uD800-\uDBFF]$/, '') + after.slice(end);
}
