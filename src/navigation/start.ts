import type { ComponentType } from 'react';

import { setDynamicConfig } from '../api/bases';
import { auth } from '../platform/auth';
import { script } from '../platform/script';
import { AuthProvider } from '../services/account/AuthProvider';
import { analytics } from '../services/analytics';
import { listenForArrivals } from '../services/arrivals/arrivals';
import { isNothingToLose } from '../services/unfinished';
import { getAppState, storedConfig } from './remoteState';
import { AuthStack } from './stacks/AuthStack';
import { RootStack } from './stacks/RootStack';
import { startUp } from './startUp';

let hasStarted = false;

/**
 * Prepares the run and gives the stack that it shows. Everything that changes who is signed in, or the language, restarts
 * the script; so this runs once.
 */
export async function start(): Promise<ComponentType> {
  // Of an app that is wiped off the screen a phone may end the views alone, and later give new ones to the same script. Old
  // dialogs would still stand there, and each link be followed twice.
  if (hasStarted && isNothingToLose()) await script.reload();
  hasStarted = true;
  analytics.amplitudeInitialize();
  const [config, wasSigningOut] = await Promise.all([storedConfig(), AuthProvider.wasSigningOut(), auth.ready()]);
  if (config) setDynamicConfig(config);
  if (wasSigningOut && auth.currentUser) await AuthProvider.signOut();
  const session = auth.currentUser;
  listenForArrivals();
  getAppState();
  const hasAuth = await startUp(session);
  return hasAuth ? RootStack : AuthStack;
}
