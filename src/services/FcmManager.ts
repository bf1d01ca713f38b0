import { ApiModule } from '../api';
import { reportMistake } from '../api/failures';
import { device } from '../platform/device';
import { push } from '../platform/push';
import { NotificationPlatform } from '../wire/notifications';
import { StorageManager } from './StorageManager';

/** Nobody waits longer than this for a push service that does not answer. */
const PATIENCE_MS = 2000;
/** Stands while the token of somebody who has signed out may still be in use. */
const LEFT_BEHIND = 'OLD_PUSH_TOKEN';

const bodyFor = (token: string) => ({ token, platform: NotificationPlatform.Mobile, deviceUid: device.id });

/** Whether the service sends nothing more here. */
async function giveBackToken() {
  if ((await push.permission()) === 'denied') return false;
  const token = await push.token();
  if (token) await ApiModule.User.DELETE_fcm(bodyFor(token));
  return true;
}

/** What the service still sends to it arrives nowhere. */
async function endToken() {
  await StorageManager.set(LEFT_BEHIND, 'true');
  await push.deleteToken();
  await StorageManager.remove(LEFT_BEHIND);
}

/** Whether it came to a good end in time. */
function inTime(work: Promise<unknown>) {
  const patience = new Promise<void>((resolve) => setTimeout(resolve, PATIENCE_MS));
  return Promise.race([work.catch(reportMistake), patience]);
}

/** Ties this device to the signed-in account, so that its notifications arrive here. */
export const FcmManager = {
  async registerToken() {
    if (await StorageManager.get(LEFT_BEHIND)) await endToken();
    const token = await push.token();
    await ApiModule.User.POST_fcm(bodyFor(token));
    return token;
  },

  /** Never fails: whoever signs out does so whatever the push service says, and the next one gets none of their messages. */
  async deleteToken() {
    if (!(await inTime(giveBackToken()))) await inTime(endToken());
  },

  async checkPermission() {
    if ((await push.permission()) !== 'granted') await push.requestPermission();
  },
};
