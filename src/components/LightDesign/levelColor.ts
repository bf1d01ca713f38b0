/** The colour of a percentage: each quarter has its own, its upper end included. */
export function levelColor(percent: number) {
  if (percent <= 25) return '#f13d62';
  if (percent <= 50) return '#f7a349';
  if (percent <= 75) return '#f9e428';
  return '#1ccb6c';
}
