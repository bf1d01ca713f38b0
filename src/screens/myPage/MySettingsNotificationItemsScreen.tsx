import { Menu } from '../../components/QuorvelDesign';
import { Missing } from '../../components/shared/loading/LoadedList';
import { t } from '../../i18n';
import { navigate } from '../../services/navigation/QuorvelNavigationModule';
import { SettingsPage } from './settings/SettingsPage';
import { useNotificationSettings } from './settings/useNotificationSettings';

/** Loads before anything opens, so that no switch ever shows what isn't so. */
export function MySettingsNotificationItemsScreen() {
  const settings = useNotificationSettings();
  return (
    <SettingsPage title="Word_Notification">
      {settings.is === 'there' ? (
        <>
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
        </>
      ) : (
        <Missing of={settings} />
      )}
    </SettingsPage>
  );
}
