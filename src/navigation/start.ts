import type { ComponentType } from 'react';

import { setDynamicConfig } from '../api/bases';
import { auth } from '../platform/auth';
import { analytics } from '../services/analytics';
import { listenForArrivals } from '../services/arrivals/arrivals';
import { getAppState, storedConfig } from './remoteState';
import { AuthStack } from './stacks/AuthStack';
import { RootStack } from './stacks/RootStack';
import { startUp } from './startUp';

/**
 * Prepares the run and gives the stack that it shows. Everything that changes who is signed in, or the language, restarts
 * the script; so this runs once.
 */
export async function start(): Promise<ComponentType> {
  analytics.amplitudeInitialize();
  const [config] = await Promise.all([storedConfig(), auth.ready()]);
  if (config) setDynamicConfig(config);
  const session = auth.currentUser;
  listenForArrivals();
  getAppState();
  const hasAuth = await startUp(session);
  return hasAuth ? RootStack : AuthStack;
}
