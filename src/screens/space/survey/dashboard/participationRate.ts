/** A share in percent. Nobody is left out: it is 0 only for none, and 100 only for all. */
export function participationRate(participants: number, submitted: number) {
  if (participants === 0) return 0;
  const rate = (100 * submitted) / participants;
  if (rate < 1) return Math.ceil(rate);
  return rate < 99 ? Math.round(rate) : Math.floor(rate);
}
