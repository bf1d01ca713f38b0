import { Provider } from 'jotai';
import { useEffect } from 'react';
import { StatusBar } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { Navigation } from './navigation/Navigation';
import { OverlayHost } from './navigation/OverlayHost';
import { useFontsReady } from './platform/fonts';
import { Frame } from './platform/frame';
import { KeyboardProvider } from './platform/keyboard';
import { orientation } from './platform/orientation';
import { script } from './platform/script';
import { useAmplitude } from './services/analytics';
import { store } from './state';

export function App() {
  const hasFonts = useFontsReady();
  const { amplitudeInitialize } = useAmplitude();
  useEffect(() => {
    orientation.lock('portrait');
    amplitudeInitialize();
    script.keepUpToDate();
  }, [amplitudeInitialize]);

  if (!hasFonts) return null;
  return (
    <GestureHandlerRootView>
      <SafeAreaProvider>
        <KeyboardProvider>
          <Provider store={store}>
            <StatusBar barStyle="dark-content" backgroundColor="white" />
            <Frame>
              <Navigation />
              <OverlayHost />
            </Frame>
          </Provider>
        </KeyboardProvider>
      </SafeAreaProvider>
    </GestureHandlerRootView>
  );
}
