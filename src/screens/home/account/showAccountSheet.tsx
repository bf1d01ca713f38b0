import { ActionSheet, menuRow } from '../../../components/QuorvelDesign';
import { t } from '../../../i18n';
import { AuthProvider } from '../../../services/AuthProvider';
import { RootViewManager } from '../../../services/overlays/RootViewManager';
import { orTell } from '../../../services/overlays/tell';

/** The sheet has gone by then. */
const SIGN_OUT_MS = 500;

/** Settings and sign-out, for the screens outside an organisation. */
export function showAccountSheet(openSettings: () => void) {
  const signOut = () => void setTimeout(() => void orTell(AuthProvider.signOut()), SIGN_OUT_MS);
  RootViewManager.showRootView(
    <ActionSheet
      actionList={[
        {
          title: { value: t('menu_header_title_manage_account') },
          data: [
            menuRow('menu_title_settings', 'personWithGear', openSettings),
            menuRow('menu_title_logout', 'signOut', signOut),
          ],
        },
      ]}
    />,
  );
}
