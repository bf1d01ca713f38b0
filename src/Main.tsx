import { Provider } from 'jotai';
import { useEffect, type ComponentType } from 'react';
import { StatusBar } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { setReporter } from './api/get';
import { setIdTokenSource } from './api/request';
import { SpinnerScreen } from './components/QuorvelDesign';
import { Navigation } from './navigation/Navigation';
import { OverlayHost } from './navigation/OverlayHost';
import { auth } from './platform/auth';
import { crashes } from './platform/crashes';
import { firstMetrics, Frame } from './platform/frame';
import { KeyboardProvider } from './platform/keyboard';
import { orientation } from './platform/orientation';
import { script } from './platform/script';
import { useAmplitude } from './services/analytics';
import { nothingToLose } from './services/unfinished';
import { store } from './state';

export { start } from './navigation/start';
// In a browser the gallery draws with the components that come with this file.
export { startGallery } from './gallery/start';

setIdTokenSource(() => auth.idToken());
setReporter((error) => crashes.report(error));

/** The app in its frame: the screens, as soon as it is known which, and the overlays above them. */
export function Main({ Stack }: { Stack?: ComponentType }) {
  const { amplitudeInitialize } = useAmplitude();
  useEffect(() => {
    orientation.lock('portrait');
    amplitudeInitialize();
    script.keepUpToDate(nothingToLose);
  }, [amplitudeInitialize]);

  return (
    <GestureHandlerRootView>
      <SafeAreaProvider initialMetrics={firstMetrics}>
        <KeyboardProvider>
          <Provider store={store}>
            <StatusBar barStyle="dark-content" backgroundColor="white" />
            <Frame>
              <OverlayHost>
                {Stack ? (
                  <Navigation>
                    <Stack />
                  </Navigation>
                ) : (
                  <SpinnerScreen />
                )}
              </OverlayHost>
            </Frame>
          </Provider>
        </KeyboardProvider>
      </SafeAreaProvider>
    </GestureHandlerRootView>
  );
}
