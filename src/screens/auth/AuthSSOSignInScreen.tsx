import { useState } from 'react';

import { ApiModule } from '../../api';
import { ChoiceRow, SubtitleText1 } from '../../components/LightDesign';
import { Missing } from '../../components/shared/loading/LoadedList';
import { t } from '../../i18n';
import { openPartnerPage } from '../../services/arrivals/partnerPage';
import { useBackgroundSource } from '../../services/loading/useSource';
import { goBack } from '../../services/navigation/QuorvelNavigationModule';
import { getNameFromTranslation } from '../../services/text/names';
import type { PartnerDto } from '../../wire/records/users';
import { AuthPage } from './page/AuthPage';
import { MainButton } from './page/buttons';

/** Members of partner organisations choose theirs. */
export function AuthSSOSignInScreen() {
  const [chosen, setChosen] = useState<PartnerDto>();
  const partners = useBackgroundSource({ of: [], load: async () => (await ApiModule.User.GET_partners()).data });

  return (
    <AuthPage
      title={t('B010_010_text_auth_sso_header')}
      onBack={goBack}
      footer={
        <MainButton
          text={t('Word_SignIn')}
          isReady={Boolean(chosen?.name)}
          onPress={() => chosen && void openPartnerPage(chosen.name)}
        />
      }
    >
      {partners.is !== 'there' && <Missing of={partners} />}
      {partners.data?.map((partner) => (
        <ChoiceRow key={partner.name} kind="radio" isOn={partner === chosen} onPress={() => setChosen(partner)}>
          <SubtitleText1 color="primary" shrinkWidth margin={{ top: 6, bottom: 6 }}>
            {getNameFromTranslation(partner.institute.translations)}
          </SubtitleText1>
        </ChoiceRow>
      ))}
    </AuthPage>
  );
}
