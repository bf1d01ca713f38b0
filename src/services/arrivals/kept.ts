import type { FcmData } from '../../state/NotificationAtom';
import { StorageManager } from '../StorageManager';

/** The link or the notification by which somebody has come to the app. */
export interface Arrival {
  link?: string | null;
  notification?: FcmData | null;
}

const NEXT_NOTIFICATION = 'NEXT_NOTIFICATION';

/** Stores the latest arrival until it was followed, also through a restart or a sign-in. */
export async function keep({ link, notification }: Arrival) {
  await (link ? StorageManager.set('NEXT_LINK', link) : StorageManager.remove('NEXT_LINK'));
  await (notification
    ? StorageManager.set(NEXT_NOTIFICATION, JSON.stringify(notification))
    : StorageManager.remove(NEXT_NOTIFICATION));
}

export const kept = async (): Promise<Arrival> => ({
  link: await StorageManager.get('NEXT_LINK'),
  notification: (await StorageManager.get(NEXT_NOTIFICATION)) as FcmData | undefined,
});
