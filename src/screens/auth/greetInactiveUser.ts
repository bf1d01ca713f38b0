import { ApiModule } from '../../api';
import { t } from '../../i18n';
import { RootViewManager } from '../../services/overlays/RootViewManager';

/** Greets a user who comes back after a long time; the next start wakes his account. */
export async function greetInactiveUser(email: string) {
  const { data } = await ApiModule.Auth.POST_prelogin({ email });
  if (!data.isInactiveUser) return;
  RootViewManager.showWelcomeBackDialog(t('G030_dialog_title_welcomeback'), t('G030_dialog_description_welcomeback'));
}
