import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { ApiModule } from '../../api';
import { apiBase } from '../../api/bases';
import { CImage, SubtitleText1, TouchableScale } from '../../components/legacy';
import { icon, Spinner } from '../../components/QuorvelDesign';
import { currentLanguage, t } from '../../i18n';
import { useBackgroundLoad } from '../../services/loading/useLoad';
import { goBack } from '../../services/navigation/QuorvelNavigationModule';
import { openAddress } from '../../services/openAddress';
import { UniversalManager } from '../../services/UniversalManager';
import type { PartnerDto } from '../../wire/records/users';
import { AuthPage } from './page/AuthPage';
import { MainButton } from './page/buttons';

/** The organisation's own page signs its member in and comes back with a link that the start-up knows. */
const openSignInPage = (partner: string) => openAddress(`${apiBase()}/partners/${partner}`);

/** Members of partner organisations choose theirs. */
export function AuthSSOSignInScreen() {
  const [partners, setPartners] = useState<PartnerDto[]>([]);
  const [chosen, setChosen] = useState<PartnerDto>();
  const { isLoading } = useBackgroundLoad({ load: ApiModule.User.GET_partners, show: ({ data }) => setPartners(data) });

  return (
    <AuthPage
      title={t('B010_010_text_auth_sso_header')}
      onBack={goBack}
      footer={
        <MainButton
          text={t('Word_SignIn')}
          state={chosen?.name ? 'normal' : 'disabled'}
          onPress={() => chosen && void openSignInPage(chosen.name)}
        />
      }
    >
      {isLoading && <Spinner />}
      {partners.map((partner) => (
        <Partner
          key={partner.name}
          name={UniversalManager.getNameFromTranslation(partner.institute.translations, currentLanguage())}
          isChosen={partner === chosen}
          onChoose={() => setChosen(partner)}
        />
      ))}
    </AuthPage>
  );
}

interface PartnerProps {
  name: string;
  isChosen: boolean;
  onChoose: () => void;
}

const Partner = ({ name, isChosen, onChoose }: PartnerProps) => (
  <TouchableScale
    onPress={onChoose}
    accessibilityRole="radio"
    accessibilityLabel={name}
    aria-checked={isChosen}
    containerStyle={styles.partner}
  >
    <CImage src={isChosen ? icon('filledCircleInCircle', { solid: true }) : icon('circle')} />
    <SubtitleText1 color="primary" numberOfLines={1} shrinkWidth>
      {name}
    </SubtitleText1>
  </TouchableScale>
);

const styles = StyleSheet.create({
  partner: { height: 48, flexDirection: 'row', alignItems: 'center', gap: 12 },
});
