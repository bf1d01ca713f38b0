/** Whether two answers of the service say the same. */
export function sameAnswer(a: unknown, b: unknown): boolean {
  if (Object.is(a, b)) return true;
  if (typeof a !== 'object' || typeof b !== 'object' || !a || !b || Array.isArray(a) !== Array.isArray(b)) return false;
  const [left, right] = [Object.entries(a), new Map(Object.entries(b))];
  return (
    left.length === right.size && left.every(([key, value]) => right.has(key) && sameAnswer(value, right.get(key)))
  );
}

/**
 * Keeps the old object of every record that a new answer brings back unchanged, and the old list when nothing changed:
 * then only changed rows are drawn again.
 */
export function reuseRecords<T extends { id: number | string }>(old: T[] | null | undefined, next: T[]): T[] {
  if (!old) return next;
  const known = new Map(old.map((record) => [record.id, record]));
  const merged = next.map((record) => {
    const before = known.get(record.id);
    return before && sameAnswer(before, record) ? before : record;
  });
  return merged.length === old.length && merged.every((record, index) => record === old[index]) ? old : merged;
}
