import { DefaultTheme, NavigationContainer } from '@react-navigation/native';
import type { ReactNode } from 'react';

import { NeutralColor } from '../components/QuorvelDesign';
import { linking } from '../platform/history';
import { QuorvelNavigationRef } from '../services/navigation/QuorvelNavigationModule';

const theme = { ...DefaultTheme, colors: { ...DefaultTheme.colors, background: NeutralColor['neutral-100'] } };

export const Navigation = ({ children }: { children: ReactNode }) => (
  <NavigationContainer ref={QuorvelNavigationRef} theme={theme} linking={linking} documentTitle={{ enabled: false }}>
    {children}
  </NavigationContainer>
);
