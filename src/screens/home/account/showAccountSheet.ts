import { menuRow, showMenu } from '../../../components/QuorvelDesign';
import { AuthProvider } from '../../../services/account/AuthProvider';
import { orTell } from '../../../services/overlays/tell';
import { mayRestart } from '../../../services/writing/writing';

/** The sheet has gone by then. */
const SIGN_OUT_MS = 500;

/** Settings and sign-out, for the screens outside an organisation. */
export function showAccountSheet(openSettings: () => void) {
  const signOut = async () => (await mayRestart()) && orTell(AuthProvider.signOut());
  showMenu(
    [
      menuRow('menu_title_settings', 'personWithGear', openSettings),
      menuRow('menu_title_logout', 'signOut', () => void setTimeout(() => void signOut(), SIGN_OUT_MS)),
    ],
    'menu_header_title_manage_account',
  );
}
