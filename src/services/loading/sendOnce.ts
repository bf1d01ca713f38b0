import { isOutage, reportMistake } from '../../api/failures';
import { Declined, tell } from '../overlays/tell';

/** How many milliseconds people wait for the question whether something has arrived. */
const PATIENCE = 10_000;

/** Waits until a gap in the connection is mostly over. What is asked at once would be lost in it as well. */
export const gapOver = () => new Promise((resolve) => setTimeout(resolve, 2000));

/** Asks the service for what was sent: null when it isn't there. */
type Find<Result> = () => Promise<Result | null>;

/** What was sent without an answer. */
const unanswered = new Map<string, Find<unknown>>();

/**
 * Creates something once, even if the answer is lost: then `findArrived` asks whether it has arrived, and before the very same
 * thing is sent again it is asked once more. `what` is all that was written, and where; anything else is a new thing.
 */
export async function sendOnce<Result>(what: unknown, send: () => Promise<Result>, findArrived: Find<Result>) {
  const key = JSON.stringify(what);
  // Only the first sending knows what was there before it.
  const find = (unanswered.get(key) ?? findArrived) as Find<Result>;
  const earlier = unanswered.has(key) && (await find());
  unanswered.delete(key);
  if (earlier) return earlier;
  try {
    return await send();
  } catch (error) {
    if (!isOutage(error)) throw error;
    unanswered.set(key, find);
    await gapOver();
    const patience = new Promise<null>((resolve) => setTimeout(resolve, PATIENCE, null));
    const found = await Promise.race([find().catch(reportMistake), patience]);
    if (!found) throw error;
    unanswered.delete(key);
    return found;
  }
}

/**
 * The same for what counts once for each person, such as the answers to a quiz: they may have sent others from another device.
 * `isLate` tells that those count, and not these.
 */
export async function sendFirst<Result>(what: unknown, send: () => Promise<Result>, findArrived: Find<Result>) {
  try {
    return { result: await sendOnce(what, send, findArrived), isLate: false };
  } catch (error) {
    const result = !isOutage(error) && (await findArrived().catch(reportMistake));
    if (!result) throw error;
    return { result, isLate: true };
  }
}

/**
 * The same for words that can be sent anonymously. After a lost answer they are refused under the other name if they have
 * arrived: the same words under both names would tell who is anonymous.
 */
export async function sendUnderOneName<Result>(
  what: unknown,
  isAnonymous: boolean,
  ...how: [send: () => Promise<Result>, findArrived: Find<Result>]
) {
  if (await unanswered.get(JSON.stringify([what, !isAnonymous]))?.()) {
    tell('sent_under_other_name', 'warning');
    throw new Declined();
  }
  return sendOnce([what, isAnonymous], ...how);
}
