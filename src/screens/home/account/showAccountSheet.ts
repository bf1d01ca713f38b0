import { menuRow, showMenu } from '../../../components/QuorvelDesign';
import { AuthProvider } from '../../../services/account/AuthProvider';
import { orTell } from '../../../services/overlays/tell';

/** The sheet has gone by then. */
const SIGN_OUT_MS = 500;

/** Settings and sign-out, for the screens outside an organisation. */
export function showAccountSheet(openSettings: () => void) {
  const signOut = () => void setTimeout(() => void orTell(AuthProvider.signOut()), SIGN_OUT_MS);
  showMenu(
    [menuRow('menu_title_settings', 'personWithGear', openSettings), menuRow('menu_title_logout', 'signOut', signOut)],
    'menu_header_title_manage_account',
  );
}
