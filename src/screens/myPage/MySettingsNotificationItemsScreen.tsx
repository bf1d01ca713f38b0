import { MenuItem } from '../../components/shared/lists/MenuItem';
import { t } from '../../i18n';
import { navigate } from '../../services/navigation/QuorvelNavigationModule';
import { SettingsPage } from './settings/SettingsPage';
import { useNotificationSettings } from './settings/useNotificationSettings';

export const MySettingsNotificationItemsScreen = () => (
  <SettingsPage title="Word_Notification" of={useNotificationSettings()}>
    <MenuItem
      title={t('Word_Marketing_Information')}
      onPress={() => navigate('MySettingsMarketingInformationScreen')}
    />
    <MenuItem title={t('Word_Push_Notification')} onPress={() => navigate('MySettingsPushItemsScreen')} />
  </SettingsPage>
);
