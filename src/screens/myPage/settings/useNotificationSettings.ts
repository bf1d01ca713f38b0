import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';

import { ApiModule } from '../../../api';
import { createSource } from '../../../services/loading/source';
import { useAtomValue } from '../../../state';
import type { NotificationSettingV4ResponseDto } from '../../../wire/records/notifications';
import type { AgreementResponseDto } from '../../../wire/records/users';

interface NotificationSettings {
  PUSH_MASTER: boolean;
  PUSH_MARKETING: boolean;
  /** The consent to marketing information, when it was given. */
  marketing?: AgreementResponseDto;
}

/** What the service keeps for each way and kind, as the two switches for phones. */
function readPushSettings({ data }: NotificationSettingV4ResponseDto) {
  const isOn = (type: string) => data.findLast(({ notiSettingType }) => notiSettingType === type)?.enabled ?? false;
  return { PUSH_MASTER: isOn('PUSH_USER'), PUSH_MARKETING: isOn('PUSH_MARKETING') };
}

async function load(): Promise<NotificationSettings> {
  const [push, agreements] = await Promise.all([
    ApiModule.Notification.GET_notification_settings(),
    ApiModule.User.GET_userAgreement(),
  ]);
  return { ...readPushSettings(push.data), marketing: agreements.data.find(({ topic }) => topic === 'MARKETING') };
}

/** One for all pages that show it: what is still on its way to the service shows on the next one as on the last. */
const source = createSource<NotificationSettings>('notification settings');

export function useNotificationSettings() {
  const { shown, reload, change, amend, want } = source;
  useFocusEffect(
    useCallback(() => {
      want({ load });
      void reload();
    }, [want, reload]),
  );
  return { ...useAtomValue(shown), reload, change, amend };
}
