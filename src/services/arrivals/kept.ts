import type { FcmData } from '../../state/NotificationAtom';
import { StorageManager } from '../StorageManager';

/** What somebody came for: they have followed a link, or opened a notification. */
export interface Arrival {
  link?: string | null;
  notification?: FcmData | null;
}

const NEXT_NOTIFICATION = 'NEXT_NOTIFICATION';

/** The latest is kept until it was followed: through an outage, and until somebody has signed in. */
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
