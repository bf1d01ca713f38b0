import { ScrollView, StyleSheet } from 'react-native';

import { ApiModule } from '../../api';
import { Bar, Menu, menuRow, Page, Spinner, type IconName, type MenuProps } from '../../components/QuorvelDesign';
import { t, type TextKey } from '../../i18n';
import { device } from '../../platform/device';
import { AuthProvider } from '../../services/account/AuthProvider';
import { signInProvider } from '../../services/account/signInProvider';
import { useOneAtATime } from '../../services/loading/useOneAtATime';
import { useBackgroundSource } from '../../services/loading/useSource';
import { navigate } from '../../services/navigation/QuorvelNavigationModule';
import { openStore } from '../../services/openAddress';
import { orTell } from '../../services/overlays/tell';
import { hasUpdate } from '../../services/text/numbers';
import { mayStartAnew } from '../../services/writing/writing';
import { amend, StateAtoms, useAtomValue } from '../../state';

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

/** Everything about the account and the app itself. */
export function MySettingsScreen() {
  useProvider();
  const version = useVersionButton();
  const { isBusy, run } = useOneAtATime();
  const row = (name: IconName, text: TextKey, more: Partial<MenuProps>) => (
    <Menu size="small" state="enabled" {...menuRow(text, name)} {...more} />
  );
  return (
    <Page>
      <Bar size="large" hasDivider title={t('title_bar_account_settings')} />
      <ScrollView alwaysBounceVertical={false} contentContainerStyle={styles.rows}>
        {row('personWithLines', 'menu_title_account_info', { onPress: () => navigate('MySettingsAccountInfoScreen') })}
        {row('bell', 'Word_Notification', { onPress: () => navigate('MySettingsNotificationItemsScreen') })}
        {row('globe', 'Word_Language', { onPress: () => navigate('MySettingsLanguageScreen') })}
        {row('book', 'Word_Policies', { onPress: () => navigate('MySettingsPolicyItemsScreen') })}
        {row('information', 'Word_Version', { button: version })}
        {row('signOut', 'Word_Sign_Out', {
          onPress: () => void run(async () => (await mayStartAnew()) && orTell(AuthProvider.signOut())),
          children: isBusy && <Spinner />,
        })}
      </ScrollView>
    </Page>
  );
}

const styles = StyleSheet.create({ rows: { paddingHorizontal: 4, paddingVertical: 8 } });
