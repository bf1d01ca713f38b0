import { isOutage, refusalOf, reportMistake } from '../../api/failures';
import { t, type TextKey } from '../../i18n';
import { RootViewManager } from './RootViewManager';
import type { ToastOptions } from './types';

type Place = Pick<ToastOptions, 'target' | 'bottomMargin' | 'hasBottomBtn'>;

/** Says something in passing. */
export const tell = (text: TextKey, type?: ToastOptions['type'], place?: Place) =>
  RootViewManager.showToastAlert({ ...place, type, message: t(text) });

/**
 * What is said of a failure: one text for any, or one for each reason of the service, a code or a whole message. "refused"
 * stands for all other reasons, but never for a service that could not be asked.
 */
type Excuse = TextKey | { readonly [reason: string]: TextKey };

function excuseFor(error: unknown, excuse: Excuse): TextKey {
  if (typeof excuse === 'string') return excuse;
  const { errCode, code, message } = refusalOf(error)?.data ?? {};
  const reason = [errCode, code, message, isOutage(error) ? '' : 'refused'].find((one) => one && one in excuse);
  return (reason && excuse[reason]) || 'total_alert_serverError';
}

/** For what a person has asked for: when it fails it says so, and gives false. */
export async function orTell(work: Promise<unknown>, excuse: Excuse = {}, place?: Place): Promise<boolean> {
  try {
    await work;
    return true;
  } catch (error) {
    tell(excuseFor(error, excuse), 'error', place);
    reportMistake(error);
    return false;
  }
}
