import { ApiModule } from '../../api';
import { t } from '../../i18n';
import { push } from '../../platform/push';
import { offerSettings } from '../../services/openAddress';
import { orTell } from '../../services/overlays/tell';
import { SettingsPage } from './settings/SettingsPage';
import { SwitchRow } from './settings/SwitchRow';
import { useNotificationSettings } from './settings/useNotificationSettings';

const { Notification } = ApiModule;

const switches = [
  {
    name: 'PUSH_MASTER',
    title: 'menu_title_push_notification',
    description: 'menu_subTitle_push_notification',
    send: (enabled: boolean) => Notification.PATCH_notification_setting_push({ platform: 'MOBILE', enabled }),
  },
  {
    name: 'PUSH_MARKETING',
    title: 'marketing_notification',
    description: 'marketing_notification_subtitle',
    send: (enabled: boolean) => Notification.PATCH_notification_setting({ notiSettingType: 'PUSH_MARKETING', enabled }),
  },
] as const;

/** Whatever the service sends, a phone shows nothing of an app that may not notify. */
async function checkPhone() {
  if ((await push.permission()) === 'denied') await offerSettings('push_refused_text');
}

/** Switches that are written to the service as they are turned: the last turn counts, and a refused one is taken back. */
export function MySettingsPushItemsScreen() {
  const { change, ...settings } = useNotificationSettings();
  return (
    <SettingsPage title="Word_Push_Notification" of={settings}>
      {switches.map(({ name, title, description, send }) => (
        <SwitchRow
          key={name}
          title={t(title)}
          description={t(description)}
          isOn={settings.data?.[name] ?? false}
          onTurn={(to) => {
            if (to) void checkPhone();
            void orTell(change({ about: name, to, show: (all) => ({ ...all, [name]: to }), send: () => send(to) }));
          }}
        />
      ))}
    </SettingsPage>
  );
}
