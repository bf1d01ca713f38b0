import { t, type TextKey } from '../../i18n';
import { RootViewManager } from './RootViewManager';
import type { ToastOptions } from './types';

/** Says something in passing. */
export const tell = (text: TextKey, type?: ToastOptions['type']) =>
  RootViewManager.showToastAlert({ type, message: t(text) });
