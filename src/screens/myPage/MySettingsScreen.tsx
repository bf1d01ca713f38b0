import { ApiModule } from '../../api';
import { Spinner, type MenuProps } from '../../components/QuorvelDesign';
import { MenuItem } from '../../components/shared/lists/MenuItem';
import { t } from '../../i18n';
import { device } from '../../platform/device';
import { AuthProvider } from '../../services/account/AuthProvider';
import { signInProvider } from '../../services/account/signInProvider';
import { useOneAtATime } from '../../services/loading/useOneAtATime';
import { useBackgroundSource } from '../../services/loading/useSource';
import { navigate } from '../../services/navigation/QuorvelNavigationModule';
import { openStore } from '../../services/openAddress';
import { orTell } from '../../services/overlays/tell';
import { hasUpdate } from '../../services/text/numbers';
import { mayRestart } from '../../services/writing/writing';
import { amend, StateAtoms, useAtomValue } from '../../state';
import { SettingsPage } from './settings/SettingsPage';

const { AppStateAtom, UserAtom } = StateAtoms;

/** Whoever signs in another way since the start may change their password now, or no longer. */
function useProvider() {
  const email = useAtomValue(UserAtom.state)?.email;
  useBackgroundSource({
    of: email ? [email] : null,
    load: async () => ({ name: (await ApiModule.User.GET_userProviderByEmail(email ?? '')).data }),
    onAnswer: ({ name }) => amend(UserAtom.state, (user) => ({ ...user, provider: signInProvider(name) })),
  });
}

function useVersionButton(): MenuProps['button'] {
  const latest = useAtomValue(AppStateAtom.state)?.versionInfo?.latestVersion;
  return hasUpdate(device.appVersion, latest)
    ? { text: t('button_text_update_latest'), onPress: () => void openStore() }
    : { text: `${t('button_text_update_using_version')} ${device.appVersion}`, state: 'disabled' };
}

const pages = [
  ['personWithLines', 'menu_title_account_info', 'MySettingsAccountInfoScreen'],
  ['bell', 'Word_Notification', 'MySettingsNotificationItemsScreen'],
  ['globe', 'Word_Language', 'MySettingsLanguageScreen'],
  ['book', 'Word_Policies', 'MySettingsPolicyItemsScreen'],
] as const;

/** Everything about the account and the app itself. */
export function MySettingsScreen() {
  useProvider();
  const version = useVersionButton();
  const { isBusy, run } = useOneAtATime();
  return (
    <SettingsPage isFirst title="title_bar_account_settings">
      {pages.map(([name, title, screen]) => (
        <MenuItem key={screen} name={name} title={t(title)} onPress={() => navigate(screen)} />
      ))}
      <MenuItem name="information" title={t('Word_Version')} button={version} />
      <MenuItem
        name="signOut"
        title={t('Word_Sign_Out')}
        onPress={() => void run(async () => (await mayRestart()) && orTell(AuthProvider.signOut()))}
      >
        {isBusy && <Spinner />}
      </MenuItem>
    </SettingsPage>
  );
}
