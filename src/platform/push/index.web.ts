import { onDispatched, recorded } from '../record';
import type { Push, PushData } from './types';

const TOKEN = 'pushToken';

/**
 * No push reaches a browser. Development and tests open the app with `?notification={"courseId":"1"}` in the address,
 * or dispatch a "notification" event with the data as its detail while it runs.
 */
export const push: Push = {
  permission: async () => 'granted',
  requestPermission: async () => recorded('push', 'requestPermission'),
  token: async () => localStorage.getItem(TOKEN) ?? 'browser',
  deleteToken: async () => localStorage.setItem(TOKEN, `browser ${Date.now()}`),
  async launchNotification() {
    const address = new URL(location.href);
    const data = address.searchParams.get('notification');
    if (!data) return null;
    // Like on a phone, a restart does not bring it back.
    address.searchParams.delete('notification');
    history.replaceState(history.state, '', address);
    return JSON.parse(data) as PushData;
  },
  onOpened: (listener) => onDispatched('notification', listener),
};
