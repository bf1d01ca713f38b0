import { useRef } from 'react';

import { reportMistake } from '../../api/failures';

/**
 * For what may arrive once only, such as answers. When a sending fails, the service is asked whether it has them all the
 * same; while it can't be asked, it is asked again before they go again.
 */
export function useSendOnce() {
  const isInDoubt = useRef(false);
  return async <Result>(send: () => Promise<Result>, findArrived: () => Promise<Result | null>): Promise<Result> => {
    const arrived = isInDoubt.current && (await findArrived());
    if (arrived) return arrived;
    return send().catch(async (error: unknown) => {
      isInDoubt.current = true;
      const result = await findArrived().then(
        (found) => {
          isInDoubt.current = false;
          return found;
        },
        (failure: unknown) => {
          reportMistake(failure);
          return null;
        },
      );
      if (result) return result;
      throw error;
    });
  };
}
