import { t, type TextKey } from '../../../../i18n';
import { RootViewManager } from '../../../../services/overlays/RootViewManager';

/** Asks before something that can't be taken back, as the survey screens do: by a message alone. */
export const askBefore = (act: () => void, message: TextKey, action: TextKey) =>
  RootViewManager.showBasicAlert({
    isConfirmAlert: true,
    alertMessage: t(message),
    confirmText: t(action),
    pressConfirm: act,
  });
