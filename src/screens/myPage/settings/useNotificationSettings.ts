import { atom } from 'jotai';

import { ApiModule } from '../../../api';
import { useSource } from '../../../services/loading/useSource';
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
  const isOn = (type: string) =>
    data.filter(({ notiSettingType }) => notiSettingType === type).at(-1)?.enabled ?? false;
  return { PUSH_MASTER: isOn('PUSH_USER'), PUSH_MARKETING: isOn('PUSH_MARKETING') };
}

async function load(): Promise<NotificationSettings> {
  const [push, agreements] = await Promise.all([
    ApiModule.Notification.GET_notification_settings(),
    ApiModule.User.GET_userAgreement(),
  ]);
  return { ...readPushSettings(push.data), marketing: agreements.data.find(({ topic }) => topic === 'MARKETING') };
}

const settings = atom<NotificationSettings | null>(null);

export const useNotificationSettings = () => useSource({ of: [], load, into: settings });
