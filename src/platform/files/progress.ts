import type { OnProgress } from './types';

/** Every report draws a ring anew: at most one in 80 ms gets through, and always the last. */
export function thinned(onProgress: OnProgress = () => {}): OnProgress {
  let last = 0;
  return (done, total) => {
    const now = Date.now();
    if (now - last < 80 && done !== total) return;
    last = now;
    onProgress(done, Math.max(total, 0));
  };
}
