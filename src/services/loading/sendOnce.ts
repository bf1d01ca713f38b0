import { isOutage, reportMistake } from '../../api/failures';

/** Milliseconds that a look may take for somebody who has waited for the sending. */
const PATIENCE = 10_000;

type Find<Result> = () => Promise<Result | null>;

/** A way to send things of which each is to be there once. */
export function createSendOnce() {
  /** What went out without an answer, and how to see whether it has arrived. */
  const unanswered = new WeakMap<object, Find<unknown>>();

  /**
   * When the answer is lost, the service is asked whether it has `what` all the same. That may fail too, or it may still be on
   * its way: so that is asked again before the same object goes again. What somebody has changed since is another object, and
   * something new; whatever has arrived stays as it is.
   */
  return async function sendOnce<Result>(what: object, send: () => Promise<Result>, findArrived: Find<Result>) {
    const findEarlier = unanswered.get(what) as Find<Result> | undefined;
    const earlier = await findEarlier?.();
    if (earlier) return earlier;
    // It is searched for by who knows what was there before it went out first.
    const find = findEarlier ?? findArrived;
    try {
      return await send();
    } catch (error) {
      // What is refused now will not be there later.
      if (isOutage(error)) unanswered.set(what, find);
      const patience = new Promise<null>((resolve) => setTimeout(resolve, PATIENCE, null));
      const found = await Promise.race([find().catch(reportMistake), patience]);
      if (found) return found;
      throw error;
    }
  };
}

export const sendOnce = createSendOnce();
