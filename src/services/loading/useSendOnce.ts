import { useRef } from 'react';

import { reportMistake } from '../../api/failures';

/** Milliseconds that a look may take for somebody who has waited for the sending. */
const PATIENCE = 10_000;

type Find<Result> = () => Promise<Result | null>;

/**
 * For what may arrive once only, such as answers. When a sending fails, the service is asked whether it has it all the
 * same; it may still be on its way, so that is asked again before it goes again.
 *
 * Where many things are sent one after the other, `what` tells them apart. The same thing is then searched for as it was
 * at first, by who knows what was there before.
 */
export function useSendOnce<Result>() {
  const doubt = useRef<{ what?: string; findArrived: Find<Result> }>(undefined);

  const settle = (result: Result) => {
    doubt.current = undefined;
    return result;
  };
  return async (send: () => Promise<Result>, findArrived: Find<Result>, what?: string): Promise<Result> => {
    const lost = doubt.current?.what === what ? doubt.current : undefined;
    const find = lost && what !== undefined ? lost.findArrived : findArrived;
    const arrived = lost && (await find());
    if (arrived) return settle(arrived);
    try {
      return settle(await send());
    } catch (error) {
      doubt.current = { what, findArrived: find };
      const patience = new Promise<null>((resolve) => setTimeout(resolve, PATIENCE, null));
      const found = await Promise.race([find().catch(reportMistake), patience]);
      if (found) return settle(found);
      throw error;
    }
  };
}

export type SendOnce<Result> = ReturnType<typeof useSendOnce<Result>>;
