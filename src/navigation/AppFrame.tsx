import { Provider } from 'jotai';
import type { ReactNode } from 'react';
import { StatusBar } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { firstMetrics, Frame } from '../platform/frame';
import { KeyboardProvider } from '../platform/keyboard';
import { store } from '../state';
import { OverlayHost } from './OverlayHost';

/** What stands around everything that is drawn, with the overlays above it. */
export const AppFrame = ({ children }: { children: ReactNode }) => (
  <GestureHandlerRootView>
    <SafeAreaProvider initialMetrics={firstMetrics}>
      <KeyboardProvider>
        <Provider store={store}>
          <StatusBar barStyle="dark-content" backgroundColor="white" />
          <Frame>
            <OverlayHost>{children}</OverlayHost>
          </Frame>
        </Provider>
      </KeyboardProvider>
    </SafeAreaProvider>
  </GestureHandlerRootView>
);
