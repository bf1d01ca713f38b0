import { DefaultTheme, NavigationContainer } from '@react-navigation/native';
import { useEffect, useReducer } from 'react';

import { setDynamicConfig } from '../api/bases';
import { NeutralColor, SpinnerScreen } from '../components/QuorvelDesign';
import { auth } from '../platform/auth';
import { linking } from '../platform/history';
import { QuorvelNavigationRef } from '../services/navigation/QuorvelNavigationModule';
import { listenToLinks } from './incomingLinks';
import { lazyScreen } from './lazyScreen';
import { getAppState, storedConfig } from './remoteState';
import { startUp } from './startUp';

const loadRootStack = async () => (await import('./stacks/RootStack')).RootStack;
const loadAuthStack = async () => (await import('./stacks/AuthStack')).AuthStack;
const RootStack = lazyScreen(loadRootStack);
const AuthStack = lazyScreen(loadAuthStack);

const theme = { ...DefaultTheme, colors: { ...DefaultTheme.colors, background: NeutralColor['neutral-100'] } };

interface AuthState {
  isLoading: boolean;
  hasAuth: boolean;
}

const reducer = (_: AuthState, action: 'HAS_AUTH' | 'HAS_NOT_AUTH'): AuthState => ({
  isLoading: false,
  hasAuth: action === 'HAS_AUTH',
});

/** Everything that changes who is signed in, or the language, restarts the script; so this runs once. */
async function start(): Promise<boolean> {
  const [config] = await Promise.all([storedConfig(), auth.ready()]);
  if (config) setDynamicConfig(config);
  const session = auth.currentUser;
  // Fetched while the account is on its way.
  void (session ? loadRootStack() : loadAuthStack());
  listenToLinks(!session);
  getAppState();
  return startUp(session);
}

export function Navigation() {
  const [{ isLoading, hasAuth }, dispatch] = useReducer(reducer, { isLoading: true, hasAuth: false });
  useEffect(() => {
    void start().then((isSignedIn) => dispatch(isSignedIn ? 'HAS_AUTH' : 'HAS_NOT_AUTH'));
  }, []);
  return (
    <NavigationContainer ref={QuorvelNavigationRef} theme={theme} linking={linking} documentTitle={{ enabled: false }}>
      {isLoading ? <SpinnerScreen /> : hasAuth ? <RootStack /> : <AuthStack />}
    </NavigationContainer>
  );
}
