import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Light } from '../../components/LightDesign';
import { Notes } from '../../components/shared/forms/Notes';
import { t } from '../../i18n';
import { settings } from '../../platform/settings';
import { useOneAtATime } from '../../services/loading/useOneAtATime';
import { navigate } from '../../services/navigation/QuorvelNavigationModule';
import { orTell } from '../../services/overlays/tell';
import { toggle } from '../../services/toggle';
import { isEnough, isWhole, toggleAll, type Agreement } from './agreement';
import { createAccount } from './createAccount';
import { AuthPage } from './page/AuthPage';
import { MainButton } from './page/buttons';
import { TermRow } from './TermRow';

/** With the agreement the account comes into being. */
export function AuthTermsScreen() {
  const { isBusy, run } = useOneAtATime();
  const [agreed, setAgreed] = useState<Agreement>([]);

  const agree = async () => {
    if (await orTell(createAccount(agreed))) navigate('ProfileInfoAddScreen');
  };
  const tick = (topic: Agreement[number]) => ({
    isChecked: agreed.includes(topic),
    onToggle: () => setAgreed((current) => toggle(current, topic)),
  });

  return (
    <AuthPage
      title={t('B010_010_text_navigation_title')}
      footer={
        <MainButton text={t('Word_Agree')} isReady={isEnough(agreed)} isBusy={isBusy} onPress={() => void run(agree)} />
      }
    >
      <TermRow
        isHeading
        text={t('B010_010_text_terms_of_agreement_all')}
        isChecked={isWhole(agreed)}
        onToggle={() => setAgreed(toggleAll)}
      />
      <View style={styles.line} />
      <TermRow
        {...tick('SERVICE')}
        isRequired
        text={t('B010_010_text_terms_of_agreement', { terms: `|${t('Word_Terms_Of_Service')}|` })}
        page={settings.TERMS_URL}
      />
      <TermRow
        {...tick('PRIVACY')}
        isRequired
        text={t('B010_010_text_terms_of_agreement', { terms: `|${t('Word_Personal_Information')}|` })}
        page={settings.PRIVACY_URL}
      />
      <TermRow {...tick('AGE')} isRequired text={t('B010_010_text_terms_of_14_years_old')} />
      <TermRow
        {...tick('MARKETING')}
        text={t('B010_010_text_terms_of_marketing', { terms: `|${t('Word_Marketing_Information')}|` })}
        page={settings.MARKETING_TERMS_URL}
      />
      <Notes bullet="IC_BULLET_MANDATORY_SMALL" notes={[t('B010_010_text_guidance_bullet')]} />
    </AuthPage>
  );
}

const styles = StyleSheet.create({ line: { height: 1, marginVertical: 6, backgroundColor: Light[100] } });
