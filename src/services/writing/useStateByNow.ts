import { useCallback, useRef, useState, type SetStateAction } from 'react';

/**
 * A state, and what it is by now: what was changed a moment ago is known before the next drawing. A keyboard may correct the last
 * word as it closes, and a picture be ready just as somebody sends.
 */
export function useStateByNow<State extends object>(start: State) {
  const [state, setState] = useState(start);
  const latest = useRef(state);
  const set = useCallback((next: SetStateAction<State>) => {
    latest.current = next instanceof Function ? next(latest.current) : next;
    setState(latest.current);
  }, []);
  return [state, set, useCallback(() => latest.current, [])] as const;
}
