import { useEffect, useState } from 'react';

import { isOutage, reportMistake } from '../../api/failures';

/** Milliseconds that a look may take for somebody who has waited for the sending. */
const PATIENCE = 10_000;

type Find<Result> = () => Promise<Result | null>;

/**
 * For what may arrive once only, such as answers. When a sending fails, the service is asked whether it has it all the
 * same; it may still be on its way, so that is asked again before it goes again.
 */
export function createSendOnce<Result>() {
  /** How to find what went out without an answer, by what it said. */
  const doubts = new Map<string | undefined, Find<Result>>();

  /**
   * Where several things are sent one after the other, `what` tells them apart. The same thing is then searched for as it
   * was at first, by who knows what was there before. What said something else is brought to this by `change`, or taken back
   * by it; then it gives nothing.
   */
  async function sendOnce(
    send: () => Promise<Result>,
    findArrived: Find<Result>,
    what?: string,
    change?: (arrived: Result) => Promise<Result | undefined>,
  ): Promise<Result> {
    const find = (what !== undefined && doubts.get(what)) || findArrived;
    for (const [said, findEarlier] of doubts) {
      const isIt = said === what;
      if (!isIt && !change) continue;
      const arrived = await (isIt ? find : findEarlier)();
      const wanted = arrived && !isIt ? await change?.(arrived) : arrived;
      if (wanted) return settle(wanted);
    }
    try {
      return settle(await send());
    } catch (error) {
      // What is refused now will not be there later.
      if (isOutage(error)) doubts.set(what, find);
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

/** Whoever has emptied a form, or begins there anew, writes something else than what went out of it before. */
export function useForgetting({ forget }: { forget: () => void }, isEmpty: boolean) {
  useEffect(() => {
    if (isEmpty) forget();
  }, [isEmpty, forget]);
}

/** For what belongs to the screen that sends it. */
export const useSendOnce = <Result>() => useState(() => createSendOnce<Result>())[0].sendOnce;
