import { ApiModule } from '../../api';
import { t } from '../../i18n';
import type { RouteProps } from '../../services/navigation/routes';
import { SettingsPage } from './settings/SettingsPage';
import { SwitchRow } from './settings/SwitchRow';
import { useSwitch } from './settings/useSwitch';

const { Notification } = ApiModule;

export function MySettingsPushItemsScreen({ route }: RouteProps<'MySettingsPushItemsScreen'>) {
  const { PUSH_MASTER, PUSH_MARKETING = false } = route.params.defaultSetting;
  const all = useSwitch(PUSH_MASTER, (enabled) =>
    Notification.PATCH_notification_setting_push({ platform: 'MOBILE', enabled }),
  );
  const marketing = useSwitch(PUSH_MARKETING, (enabled) =>
    Notification.PATCH_notification_setting({ notiSettingType: 'PUSH_MARKETING', enabled }),
  );
  return (
    <SettingsPage title="Word_Push_Notification">
      <SwitchRow
        {...all}
        title={t('menu_title_push_notification')}
        description={t('menu_subTitle_push_notification')}
      />
      <SwitchRow
        {...marketing}
        title={t('marketing_notification')}
        description={t('marketing_notification_subtitle')}
      />
    </SettingsPage>
  );
}
