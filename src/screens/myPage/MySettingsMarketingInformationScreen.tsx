import { useState } from 'react';

import { ApiModule } from '../../api';
import { refusalOf } from '../../api/failures';
import { t } from '../../i18n';
import { useOneAtATime } from '../../services/loading/useOneAtATime';
import type { RouteProps } from '../../services/navigation/routes';
import { orTell } from '../../services/overlays/tell';
import { formatDate } from '../../services/TimeManager';
import { askConsent } from './settings/askConsent';
import { SettingsPage } from './settings/SettingsPage';
import { SwitchRow } from './settings/SwitchRow';

const agreement = { version: 1, topic: 'MARKETING' } as const;

/** What is so already needs no change. */
const unless = (message: string) => (error: unknown) => {
  if (refusalOf(error)?.data.message !== message) throw error;
};
/** Each gives the time since when it holds, where the service tells it. */
const give = () =>
  ApiModule.User.POST_userAgreement(agreement).then(
    ({ data }) => data.createdAt,
    unless('User already agreed on given topic'),
  );
const withdraw = () =>
  ApiModule.User.DELETE_userAgreement(agreement).then(() => undefined, unless('User already disagreed on that term'));

/** The consent to marketing information: the switch shows one that was given, and nothing else. */
export function MySettingsMarketingInformationScreen({ route }: RouteProps<'MySettingsMarketingInformationScreen'>) {
  const { defaultSetting } = route.params;
  const [consent, setConsent] = useState(() => ({
    isGiven: defaultSetting !== undefined,
    since: new Date(defaultSetting?.createdAt ?? Date.now()),
  }));
  const [isOn, setOn] = useState(consent.isGiven);
  const { run } = useOneAtATime();

  const change = async (isGiven: boolean) => {
    setOn(isGiven);
    const send = async () => {
      const since = await (isGiven ? give() : withdraw());
      setConsent({ isGiven, since: new Date(since ?? Date.now()) });
    };
    if (!(await askConsent(isGiven)) || !(await orTell(send()))) setOn(!isGiven);
  };
  const date = formatDate(consent.since, { ko: 'YYYY.MM.DD', en: 'MMM DD. YYYY' });
  return (
    <SettingsPage title="Word_Marketing_Information">
      <SwitchRow
        title={t('H010_020_text_marketing_description')}
        description={t(consent.isGiven ? 'H010_020_text_quorvel_agreed_at' : 'H010_020_text_quorvel_disagreed_at', {
          args: date,
        })}
        isOn={isOn}
        onTurn={(to) => void run(() => change(to))}
      />
    </SettingsPage>
  );
}
