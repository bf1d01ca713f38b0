import { storage } from '../storage';

const KEY = 'RESTARTED';

export const noteRestart = () => storage.set(KEY, KEY);

/** Whether the script runs because it was asked to start anew, and not because somebody has opened the app. */
export async function hasRestarted() {
  const isRestart = (await storage.get(KEY)) !== null;
  if (isRestart) await storage.remove(KEY);
  return isRestart;
}
