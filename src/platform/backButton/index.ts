import { BackHandler } from 'react-native';

/** Hears the phone's back button. The newest listener is asked first; one that answers true has dealt with the press. */
export function onBackButton(listener: () => boolean) {
  const subscription = BackHandler.addEventListener('hardwareBackPress', listener);
  return () => subscription.remove();
}

/** What the button does at the root of every app: the home screen of the phone comes to the front. */
export const leaveApp = () => BackHandler.exitApp();
