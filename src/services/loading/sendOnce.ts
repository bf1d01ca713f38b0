import { isOutage, reportMistake } from '../../api/failures';
import { Declined, tell } from '../overlays/tell';

/** Milliseconds that a look may take for somebody who has waited for the sending. */
const PATIENCE = 10_000;

type Find<Result> = () => Promise<Result | null>;

/** What went out without an answer, and how to see whether it has arrived. */
const unanswered = new Map<string, Find<unknown>>();

/**
 * For what somebody creates. When the answer is lost, the service is asked whether it has the thing all the same. The question
 * may get no answer either, or come too early: it is asked again before the very same thing goes out again. `what` is all that
 * was written, and where. Whatever says something else is a new thing; what has arrived stays as it is.
 */
export async function sendOnce<Result>(what: unknown, send: () => Promise<Result>, findArrived: Find<Result>) {
  const said = JSON.stringify(what);
  // Only the first sending knows what was there before it.
  const find = (unanswered.get(said) ?? findArrived) as Find<Result>;
  const earlier = unanswered.has(said) && (await find());
  unanswered.delete(said);
  if (earlier) return earlier;
  try {
    return await send();
  } catch (error) {
    if (!isOutage(error)) throw error;
    unanswered.set(said, find);
    const patience = new Promise<null>((resolve) => setTimeout(resolve, PATIENCE, null));
    const found = await Promise.race([find().catch(reportMistake), patience]);
    if (!found) throw error;
    unanswered.delete(said);
    return found;
  }
}

/**
 * The same for what somebody may have sent from another device already, such as the answers to a quiz: only the first count, and
 * `isLate` tells that these were refused for them.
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
 * Somebody sends their words, hears nothing, and sends them again under the other name: anonymous, or not any more. Where the
 * first ones have arrived, both together would tell who hides. Only their writer may take those away.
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
