import { useCallback, useLayoutEffect, useRef } from 'react';

/**
 * Runs an action as it is by then, not as it was when it was asked for. Buttons act a moment after their touch, and what
 * was chosen with the touch before may come in between.
 */
export function useNewest<Result>(action: () => Result): () => Result {
  const newest = useRef(action);
  useLayoutEffect(() => {
    newest.current = action;
  });
  return useCallback(() => newest.current(), []);
}
