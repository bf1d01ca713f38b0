import { useRef } from 'react';

import { reportMistake } from '../../api/failures';

type Find<Result> = () => Promise<Result | null>;

/**
 * For what may arrive once only, such as answers. When a sending fails, the service is asked whether it has it all the
 * same; it may still be on its way, so that is asked again before it goes again. `what` tells a sending from another one
 * that may follow in its place.
 */
export function useSendOnce<Result>() {
  /** Keeps the first search: it knows what was there before. */
  const doubt = useRef<{ what: string; findArrived: Find<Result> }>(undefined);

  const settle = (result: Result) => {
    doubt.current = undefined;
    return result;
  };
  return async (send: () => Promise<Result>, findFirst: Find<Result>, what = ''): Promise<Result> => {
    const lost = doubt.current?.what === what ? doubt.current : undefined;
    const arrived = await lost?.findArrived();
    if (arrived) return settle(arrived);
    const { findArrived } = lost ?? { findArrived: findFirst };
    try {
      return settle(await send());
    } catch (error) {
      doubt.current = { what, findArrived };
      const found = await findArrived().catch(reportMistake);
      if (found) return settle(found);
      throw error;
    }
  };
}

export type SendOnce<Result> = ReturnType<typeof useSendOnce<Result>>;
