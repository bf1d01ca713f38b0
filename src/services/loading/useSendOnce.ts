import { useState } from 'react';

import { reportMistake } from '../../api/failures';

/** Milliseconds that a look may take for somebody who has waited for the sending. */
const PATIENCE = 10_000;

interface Doubt<Result> {
  find: () => Promise<Result | null>;
  takeBack?: (arrived: Result) => Promise<unknown>;
}

/**
 * For what may arrive once only, such as answers. When a sending fails, the service is asked whether it has it all the
 * same; it may still be on its way, so that is asked again before it goes again.
 */
export function createSendOnce<Result>() {
  /** What went out without an answer, by what it said. */
  const doubts = new Map<string | undefined, Doubt<Result>>();

  /**
   * Where several things are sent one after the other, `what` tells them apart. The same thing is then searched for as it
   * was at first, by who knows what was there before. One that can be taken back gives way to whatever is sent after it.
   */
  async function sendOnce(
    send: () => Promise<Result>,
    findArrived: Doubt<Result>['find'],
    what?: string,
    takeBack?: Doubt<Result>['takeBack'],
  ): Promise<Result> {
    const find = (what !== undefined && doubts.get(what)?.find) || findArrived;
    for (const [said, earlier] of doubts) {
      if (said === what) {
        const arrived = await find();
        if (arrived) return settle(arrived);
      } else if (earlier.takeBack) {
        const arrived = await earlier.find();
        if (arrived) await earlier.takeBack(arrived);
      }
    }
    try {
      return settle(await send());
    } catch (error) {
      doubts.set(what, { find, takeBack });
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

/** For what belongs to the screen that sends it. */
export const useSendOnce = <Result>() => useState(() => createSendOnce<Result>())[0].sendOnce;
