import { useState } from 'react';

import { ApiModule } from '../../api';
import { refusalOf } from '../../api/failures';
import { t } from '../../i18n';
import { useOneAtATime } from '../../services/loading/useOneAtATime';
import { orTell } from '../../services/overlays/tell';
import { formatDate } from '../../services/TimeManager';
import type { AgreementResponseDto } from '../../wire/records/users';
import { askConsent } from './settings/askConsent';
import { SettingsPage } from './settings/SettingsPage';
import { SwitchRow } from './settings/SwitchRow';
import { useNotificationSettings } from './settings/useNotificationSettings';

const agreement = { version: 1, topic: 'MARKETING' } as const;

/** What is so already needs no change. */
const unless = (message: string) => (error: unknown) => {
  if (refusalOf(error)?.data.message !== message) throw error;
};

async function give(): Promise<AgreementResponseDto> {
  const answer = await ApiModule.User.POST_userAgreement(agreement).catch(unless('User already agreed on given topic'));
  return { topic: agreement.topic, createdAt: answer?.data?.createdAt ?? new Date().toISOString() };
}

async function withdraw() {
  await ApiModule.User.DELETE_userAgreement(agreement).catch(unless('User already disagreed on that term'));
  return undefined;
}

/** The consent to marketing information: the switch shows one that was given, and nothing else. */
export function MySettingsMarketingInformationScreen() {
  const { amend, ...settings } = useNotificationSettings();
  const [today] = useState(() => new Date());
  /** What the switch shows while the person is still being asked. */
  const [asked, setAsked] = useState<boolean>();
  const { run } = useOneAtATime();
  const send = async (isGiven: boolean) => {
    const marketing = await (isGiven ? give() : withdraw());
    // The service has it, whatever becomes of the next load.
    amend((all) => ({ ...all, marketing }));
  };
  const turn = async (isGiven: boolean) => {
    setAsked(isGiven);
    if (await askConsent(isGiven)) await orTell(send(isGiven));
    setAsked(undefined);
  };
  const marketing = settings.data?.marketing;
  const since = marketing ? new Date(marketing.createdAt) : today;
  return (
    <SettingsPage title="Word_Marketing_Information" of={settings}>
      <SwitchRow
        title={t('H010_020_text_marketing_description')}
        description={t(marketing ? 'H010_020_text_quorvel_agreed_at' : 'H010_020_text_quorvel_disagreed_at', {
          args: formatDate(since, { ko: 'YYYY.MM.DD', en: 'MMM DD. YYYY' }),
        })}
        isOn={asked ?? marketing !== undefined}
        onTurn={(to) => void run(() => turn(to))}
      />
    </SettingsPage>
  );
}
