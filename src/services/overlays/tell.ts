import { isOutage, refusalOf, reportMistake } from '../../api/failures';
import { t, type TextKey } from '../../i18n';
import { RootViewManager } from './RootViewManager';
import type { ToastOptions } from './types';

/** Shows a text in a toast. */
export const tell = (text: TextKey, type?: ToastOptions['type']) =>
  RootViewManager.showToastAlert({ type, message: t(text) });

/**
 * What is said of a failure: one text for any, or one for each reason of the service, a code or a whole message. "refused"
 * stands for all other reasons, but never for a service that could not be asked.
 */
export type Excuse = TextKey | { readonly [reason: string]: TextKey };

let standing: TextKey | undefined;

/** Sets what is said of refusals without an excuse of their own; without a text, the usual one. */
export const explainRefusals = (text?: TextKey) => void (standing = text);

function excuseFor(error: unknown, excuse: Excuse): TextKey {
  if (typeof excuse === 'string') return excuse;
  const { errCode, code, message } = refusalOf(error)?.data ?? {};
  const reason = [errCode, code, message, isOutage(error) ? '' : 'refused'].find((one) => one && one in excuse);
  return (reason && excuse[reason]) || (!isOutage(error) && standing) || 'total_alert_serverError';
}

/** The user was asked and has said no. Nothing has failed, so nothing is said. */
export class Declined extends Error {}

/** For what would undo or delete something that somebody else has done since this person looked. */
export function leaveToOthers(): never {
  tell('replace_text', 'warning');
  throw new Declined();
}

/**
 * For what a person has asked for: when it fails it says so, and gives false. An excuse is a "warning" where they can do
 * something about it, such as type a code once more.
 */
export async function orTell(
  work: Promise<unknown>,
  excuse: Excuse = {},
  type: 'error' | 'warning' = 'error',
): Promise<boolean> {
  try {
    await work;
    return true;
  } catch (error) {
    if (error instanceof Declined) return false;
    const text = excuseFor(error, excuse);
    tell(text, text === 'total_alert_serverError' ? 'error' : type);
    reportMistake(error);
    return false;
  }
}

/** The same, but gives the answer, or undefined when it fails. */
export const answerOrTell = async <Answer>(
  work: Promise<Answer>,
  ...how: [excuse?: Excuse, type?: 'error' | 'warning']
) => ((await orTell(work, ...how)) ? work : undefined);
