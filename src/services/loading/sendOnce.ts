import { reportMistake } from '../../api/failures';

/** Milliseconds that a look may take for somebody who has waited for the sending. */
const PATIENCE = 10_000;

type Find<Result> = () => Promise<Result | null>;

/**
 * For what may arrive once only, such as answers. When a sending fails, the service is asked whether it has it all the
 * same; it may still be on its way, so that is asked again before it goes again.
 */
export function createSendOnce<Result>() {
  /** What went out without an answer, by what it said. */
  const doubts = new Map<string | undefined, Find<Result>>();

  /**
   * Where several things are sent one after the other, `what` tells them apart. The same thing is then searched for as it
   * was at first, by who knows what was there before.
   *
   * With `revise` whatever is sent takes the place of what went before it: that is brought to what is said now, or taken
   * back, which gives nothing.
   */
  async function sendOnce(
    send: () => Promise<Result>,
    findArrived: Find<Result>,
    what?: string,
    revise?: (earlier: Result) => Promise<Result | null>,
  ): Promise<Result> {
    const find = (what !== undefined && doubts.get(what)) || findArrived;
    for (const [said, findEarlier] of doubts) {
      const isSame = said === what;
      const arrived = (isSame || revise) && (await (isSame ? find : findEarlier)());
      const settled = arrived && !isSame && revise ? await revise(arrived) : arrived;
      if (arrived) doubts.delete(said);
      if (settled) return settle(settled);
    }
    try {
      return settle(await send());
    } catch (error) {
      doubts.set(what, find);
      const patience = new Promise<null>((resolve) => setTimeout(resolve, PATIENCE, null));
      const found = await Promise.race([find().catch(reportMistake), patience]);
      if (found) return settle(found);
      throw error;
    }
  }
  function settle(result: Result) {
    doubts.clear();
    return result;
  }
  return {
    sendOnce,
    /** What is sent next has nothing to do with what went before. */
    forget: () => doubts.clear(),
  };
}

export type SendOnce<Result> = ReturnType<typeof createSendOnce<Result>>['sendOnce'];
