import { ApiModule } from '../api';
import { inBackground, isOutage, reportMistake } from '../api/failures';
import { device } from '../platform/device';
import { push } from '../platform/push';
import { NotificationPlatform } from '../wire/notifications';
import { StorageManager } from './StorageManager';

/** How long people wait for a push service that does not answer. */
const PATIENCE_MS = 2000;
/** Such as in a school that blocks the push service. */
const RETRY_MS = 60_000;
/** Stored while the push token of somebody who has signed out may still be in use. */
const LEFT_BEHIND = 'OLD_PUSH_TOKEN';

const bodyFor = (token: string) => ({ token, platform: NotificationPlatform.Mobile, deviceUid: device.id });

/** Has the service forget the token. False if that can't be done, so that it may still send something here. */
async function giveBackToken() {
  if ((await push.permission()) === 'denied') return false;
  const token = await push.token();
  if (token) await ApiModule.User.DELETE_fcm(bodyFor(token));
  return true;
}

/** Makes the token invalid: what the service still sends to it is lost. */
async function endToken() {
  await StorageManager.set(LEFT_BEHIND, 'true');
  await push.deleteToken();
  await StorageManager.remove(LEFT_BEHIND);
}

/** Gives what `work` gives, or nothing when it fails or takes too long. */
function inTime(work: Promise<unknown>) {
  const patience = new Promise<void>((resolve) => setTimeout(resolve, PATIENCE_MS));
  return Promise.race([work.catch(reportMistake), patience]);
}

let retry: ReturnType<typeof setTimeout> | undefined;

/** Registers this device for the push notifications of the signed-in account. */
export const FcmManager = {
  /** Makes up for what could not be done as somebody signed out, such as without a connection. */
  async endLeftBehind() {
    if (await StorageManager.get(LEFT_BEHIND)) await endToken();
  },

  /** Without an answer it tries again, until somebody signs out. */
  async registerToken() {
    try {
      await FcmManager.endLeftBehind();
      const token = await push.token();
      await ApiModule.User.POST_fcm(bodyFor(token));
      return token;
    } catch (error) {
      if (isOutage(error)) retry = setTimeout(() => inBackground(FcmManager.registerToken()), RETRY_MS);
      throw error;
    }
  },

  /** For signing out, which must work without the push service too. The next account here gets no notification of this one. */
  async deleteToken() {
    clearTimeout(retry);
    if (!(await inTime(giveBackToken()))) await inTime(endToken());
  },

  async checkPermission() {
    if ((await push.permission()) !== 'granted') await push.requestPermission();
  },
};
