import { DefaultTheme, NavigationContainer } from '@react-navigation/native';
import { useEffect, useState, type ComponentType } from 'react';

import { setDynamicConfig } from '../api/bases';
import { NeutralColor, SpinnerScreen } from '../components/QuorvelDesign';
import { auth } from '../platform/auth';
import { linking } from '../platform/history';
import { QuorvelNavigationRef } from '../services/navigation/QuorvelNavigationModule';
import { listenToLinks } from './incomingLinks';
import { getAppState, storedConfig } from './remoteState';
import { startUp } from './startUp';

const loadRootStack = async () => (await import('./stacks/RootStack')).RootStack;
const loadAuthStack = async () => (await import('./stacks/AuthStack')).AuthStack;

const theme = { ...DefaultTheme, colors: { ...DefaultTheme.colors, background: NeutralColor['neutral-100'] } };

/**
 * Prepares the run and gives the stack that it shows. Everything that changes who is signed in, or the language, restarts
 * the script; so this runs once.
 */
async function start(): Promise<ComponentType> {
  const [config] = await Promise.all([storedConfig(), auth.ready()]);
  if (config) setDynamicConfig(config);
  const session = auth.currentUser;
  // Fetched while the account is on its way.
  void (session ? loadRootStack() : loadAuthStack());
  listenToLinks(!session);
  getAppState();
  const hasAuth = await startUp(session);
  return hasAuth ? loadRootStack() : loadAuthStack();
}

export function Navigation() {
  const [Stack, setStack] = useState<ComponentType>();
  useEffect(() => {
    void start().then((loaded) => setStack(() => loaded));
  }, []);
  return (
    <NavigationContainer ref={QuorvelNavigationRef} theme={theme} linking={linking} documentTitle={{ enabled: false }}>
      {Stack ? <Stack /> : <SpinnerScreen />}
    </NavigationContainer>
  );
}
