import { isNotFound, isOutage, isUnknownAddress } from '../../api/failures';
import type { AuthUser } from '../../platform/auth';
import { StorageManager } from '../StorageManager';

const keyOf = (uid: string) => `MEMBER ${uid}`;

/** The id of the account, if it was complete when it was last used on this device. */
export const knownAccount = (uid: string) => StorageManager.get(keyOf(uid));
export const rememberAccount = (uid: string, id: number) => StorageManager.set(keyOf(uid), String(id));
export const forgetAccount = (uid: string) => StorageManager.remove(keyOf(uid));

/**
 * Whether somebody whose account did not come has none yet, and is to go on signing up. The service may say so by any refusal,
 * but it may also refuse a member for another reason. Whoever has yet to verify their address hardly has one.
 */
export async function isNewcomer({ uid, emailVerified }: AuthUser, error: unknown) {
  if (isNotFound(error)) return true;
  const isKnown = (await knownAccount(uid)) !== undefined;
  return !isKnown && (emailVerified ? !isOutage(error) : isUnknownAddress(error));
}
