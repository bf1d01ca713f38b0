import { reportMistake } from '../../api/failures';
import { t, type TextKey } from '../../i18n';
import { RootViewManager } from './RootViewManager';
import type { ToastOptions } from './types';

/** Says something in passing. */
export const tell = (text: TextKey, type?: ToastOptions['type']) =>
  RootViewManager.showToastAlert({ type, message: t(text) });

/** For what a person has asked for: when it fails it says so, and gives false. */
export async function orTell(work: Promise<unknown>, text: TextKey = 'total_alert_serverError'): Promise<boolean> {
  try {
    await work;
    return true;
  } catch (error) {
    tell(text, 'error');
    reportMistake(error);
    return false;
  }
}
