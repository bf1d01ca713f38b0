import { t } from '../../i18n';
import { RootViewManager } from './RootViewManager';

/** Welcomes somebody back after a long time. */
export const greetReturned = () =>
  RootViewManager.showWelcomeBackDialog(t('G030_dialog_title_welcomeback'), t('G030_dialog_description_welcomeback'));
