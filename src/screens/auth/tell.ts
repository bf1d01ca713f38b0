import { t, type TextKey } from '../../i18n';
import { RootViewManager } from '../../services/overlays/RootViewManager';
import type { ToastOptions } from '../../services/overlays/types';

export const tell = (text: TextKey, type?: ToastOptions['type']) =>
  RootViewManager.showToastAlert({ type, message: t(text) });
