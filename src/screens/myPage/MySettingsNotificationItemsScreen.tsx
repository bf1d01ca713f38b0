import { Menu } from '../../components/QuorvelDesign';
import { t } from '../../i18n';
import { navigate } from '../../services/navigation/QuorvelNavigationModule';
import { SettingsPage } from './settings/SettingsPage';
import { useNotificationSettings } from './settings/useNotificationSettings';

export const MySettingsNotificationItemsScreen = () => (
  <SettingsPage title="Word_Notification" of={useNotificationSettings()}>
    <Menu
      size="small"
      state="enabled"
      title={{ value: t('Word_Marketing_Information') }}
      onPress={() => navigate('MySettingsMarketingInformationScreen')}
    />
    <Menu
      size="small"
      state="enabled"
      title={{ value: t('Word_Push_Notification') }}
      onPress={() => navigate('MySettingsPushItemsScreen')}
    />
  </SettingsPage>
);
