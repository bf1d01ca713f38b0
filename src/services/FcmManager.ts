import { ApiModule } from '../api';
import { reportMistake } from '../api/failures';
import { device } from '../platform/device';
import { push } from '../platform/push';
import { NotificationPlatform } from '../wire/notifications';

/** Nobody waits longer than this for a push service that does not answer. */
const PATIENCE_MS = 2000;

const bodyFor = (token: string) => ({ token, platform: NotificationPlatform.Mobile, deviceUid: device.id });

async function removeToken() {
  if ((await push.permission()) === 'denied') return;
  const token = await push.token();
  if (token) await ApiModule.User.DELETE_fcm(bodyFor(token));
}

/** Ties this device to the signed-in account, so that its notifications arrive here. */
export const FcmManager = {
  async registerToken() {
    const token = await push.token();
    await ApiModule.User.POST_fcm(bodyFor(token));
    return token;
  },

  /** Never fails: whoever signs out does so whatever the push service says. */
  async deleteToken() {
    const patience = new Promise<void>((resolve) => setTimeout(resolve, PATIENCE_MS));
    await Promise.race([removeToken().catch(reportMistake), patience]);
  },

  async checkPermission() {
    if ((await push.permission()) !== 'granted') await push.requestPermission();
  },
};
