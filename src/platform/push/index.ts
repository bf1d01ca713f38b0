import {
  AuthorizationStatus,
  deleteToken,
  getInitialNotification,
  getMessaging,
  getToken,
  hasPermission,
  onNotificationOpenedApp,
  requestPermission,
} from '@react-native-firebase/messaging';
import { PermissionsAndroid, Platform } from 'react-native';

import type { Push, PushData } from './types';

/** The service sends texts only; the push service may add records of its own. */
const texts = (data: Record<string, string | object> = {}): PushData =>
  Object.fromEntries(Object.entries(data).filter((entry): entry is [string, string] => typeof entry[1] === 'string'));

export const push: Push = {
  async permission() {
    const status = await hasPermission(getMessaging());
    if (status === AuthorizationStatus.DENIED) return 'denied';
    return status === AuthorizationStatus.NOT_DETERMINED ? 'undecided' : 'granted';
  },
  async requestPermission() {
    // The push library asks on iOS only; Android shows no notification before it was asked, from version 13 on.
    if (Platform.OS === 'ios') await requestPermission(getMessaging());
    else if (Number(Platform.Version) >= 33) await PermissionsAndroid.request('android.permission.POST_NOTIFICATIONS');
  },
  token: () => getToken(getMessaging()),
  deleteToken: () => deleteToken(getMessaging()),
  async launchNotification() {
    const message = await getInitialNotification(getMessaging());
    return message && texts(message.data);
  },
  onOpened: (listener) => onNotificationOpenedApp(getMessaging(), (message) => listener(texts(message.data))),
};
