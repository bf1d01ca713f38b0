import { ApiModule } from '../../api';
import { Menu } from '../../components/QuorvelDesign';
import { Missing } from '../../components/shared/loading/LoadedList';
import { t } from '../../i18n';
import { useSource } from '../../services/loading/useSource';
import { navigate } from '../../services/navigation/QuorvelNavigationModule';
import type { PushSettingRecord } from '../../services/navigation/routes';
import type { NotificationSettingV4ResponseDto } from '../../wire/records/notifications';
import { SettingsPage } from './settings/SettingsPage';

/** What the service keeps for each way and kind, as the two switches for phones. */
function readPushSettings({ data }: NotificationSettingV4ResponseDto): PushSettingRecord {
  const isOn = (type: string) => data.findLast(({ notiSettingType }) => notiSettingType === type)?.enabled;
  return { PUSH_MASTER: isOn('PUSH_USER') ?? false, PUSH_MARKETING: isOn('PUSH_MARKETING') };
}

/** Loads before anything opens, so that no switch ever shows what isn't so. */
export function MySettingsNotificationItemsScreen() {
  const settings = useSource({
    of: [],
    load: async () => {
      const [push, agreements] = await Promise.all([
        ApiModule.Notification.GET_notification_settings(),
        ApiModule.User.GET_userAgreement(),
      ]);
      return {
        push: readPushSettings(push.data),
        marketing: agreements.data.find(({ topic }) => topic === 'MARKETING'),
      };
    },
  });
  if (!settings.data)
    return (
      <SettingsPage title="Word_Notification">
        <Missing of={settings} />
      </SettingsPage>
    );
  const { push, marketing } = settings.data;
  return (
    <SettingsPage title="Word_Notification">
      <Menu
        size="small"
        state="enabled"
        title={{ value: t('Word_Marketing_Information') }}
        onPress={() => navigate('MySettingsMarketingInformationScreen', { defaultSetting: marketing })}
      />
      <Menu
        size="small"
        state="enabled"
        title={{ value: t('Word_Push_Notification') }}
        onPress={() => navigate('MySettingsPushItemsScreen', { defaultSetting: push })}
      />
    </SettingsPage>
  );
}
