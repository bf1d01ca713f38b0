import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { ApiModule } from '../../api';
import { Light } from '../../components/legacy';
import { t } from '../../i18n';
import { auth } from '../../platform/auth';
import { settings } from '../../platform/settings';
import { deviceInfo } from '../../services/deviceInfo';
import { useOneAtATime } from '../../services/loading/useOneAtATime';
import { navigate } from '../../services/navigation/QuorvelNavigationModule';
import { RootViewManager } from '../../services/overlays/RootViewManager';
import { StateAtoms, useAtomValue } from '../../state';
import { isEnough, isWhole, termsOf, toggle, toggleAll, type Agreement } from './agreement';
import { AuthPage } from './page/AuthPage';
import { MainButton } from './page/buttons';
import { Notes } from './page/Notes';
import { TermRow } from './TermRow';

function useShutDownNotice() {
  const shutDown = useAtomValue(StateAtoms.AppStateAtom.state)?.shutDown;
  useEffect(() => {
    if (!shutDown?.isShutdownApp) return;
    RootViewManager.showRootPersistentView({ name: 'shutDown', props: { shutdownData: shutDown } });
  }, [shutDown]);
}

async function createAccount(agreed: Agreement) {
  const { email, uid } = auth.currentUser ?? {};
  if (!email || !uid) throw new Error('nobody is signed in');
  const { languageCode } = deviceInfo;
  await ApiModule.User.POST_user({ email, uuid: uid, platform: 'app', language: languageCode, terms: termsOf(agreed) });
}

/** With the agreement the account comes into being. */
export function AuthTermsScreen() {
  useShutDownNotice();
  const { isBusy, run } = useOneAtATime();
  const [agreed, setAgreed] = useState<Agreement>([]);
  /** Whoever comes back from the next screen has an account already, and a second one would be refused. */
  const [hasAccount, setHasAccount] = useState(false);

  const agree = async () => {
    try {
      if (!hasAccount) await createAccount(agreed);
    } catch {
      // The button is there for another try.
      return;
    }
    setHasAccount(true);
    navigate('ProfileInfoAddScreen');
  };
  const tick = (topic: Agreement[number]) => ({
    isChecked: agreed.includes(topic),
    onToggle: () => setAgreed(toggle(agreed, topic)),
  });

  return (
    <AuthPage
      title={t('B010_010_text_navigation_title')}
      footer={
        <MainButton
          text={t('Word_Agree')}
          state={isBusy ? 'progress' : isEnough(agreed) ? 'normal' : 'disabled'}
          onPress={() => void run(agree)}
        />
      }
    >
      <TermRow
        isHeading
        text={t('B010_010_text_terms_of_agreement_all')}
        isChecked={isWhole(agreed)}
        onToggle={() => setAgreed(toggleAll(agreed))}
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
