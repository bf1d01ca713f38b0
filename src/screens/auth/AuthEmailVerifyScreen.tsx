import { ApiModule } from '../../api';
import { isOutage } from '../../api/failures';
import { BodyText3, ButtonC } from '../../components/LightDesign';
import { currentLanguage, t } from '../../i18n';
import { auth } from '../../platform/auth';
import { settings } from '../../platform/settings';
import { useOneAtATime } from '../../services/loading/useOneAtATime';
import { navigate } from '../../services/navigation/QuorvelNavigationModule';
import { orTell, tell } from '../../services/overlays/tell';
import { AuthPage } from './page/AuthPage';
import { MainButton, SecondButton } from './page/buttons';
import { EmailMessage } from './page/EmailMessage';

async function check() {
  // Without an answer nobody knows; the button is there for another try.
  if (!(await orTell(auth.reload()))) return;
  const { emailVerified, email } = auth.currentUser ?? {};
  if (!emailVerified || !email) return tell('B030_040_A030_toast_text_email_not_verified', 'warning');
  navigate('AuthTermsScreen');
  tell('B030_040_A030_toast_text_email_verified', 'complete');
}

async function sendAgain() {
  try {
    if (!auth.currentUser) throw new Error('nobody is signed in');
    await ApiModule.User.GET_verification(currentLanguage());
    tell('B030_040_A030_toast_text_email_sent', 'complete');
  } catch (error) {
    tell(isOutage(error) ? 'total_alert_serverError' : 'B030_040_A030_toast_text_email_already_sent', 'warning');
  }
}

/** Waits for the user to follow the link of the verification mail. */
export function AuthEmailVerifyScreen() {
  const checking = useOneAtATime();
  const sending = useOneAtATime();
  const steps = [
    t('B010_010_text_auth_verify_email_description1'),
    t('B010_010_text_auth_verify_email_description2'),
    t('B010_010_text_auth_verify_email_description3'),
  ];
  return (
    <AuthPage
      title={t('Word_Email_Verify')}
      footer={
        <>
          <MainButton
            text={t('B010_010_text_auth_verify_email_verification_complete')}
            isBusy={checking.isBusy}
            onPress={() => void checking.run(check)}
          />
          <SecondButton
            text={t('B010_010_text_auth_verify_email_reset_email')}
            isBusy={sending.isBusy}
            onPress={() => void sending.run(sendAgain)}
          />
          <ButtonC
            size="medium"
            text={{ value: t('Word_Return_wArgs', { args: t('Word_SignUp') }), bold: 'bold' }}
            onPress={() => navigate('AuthLoginMainScreen')}
          />
        </>
      }
    >
      <EmailMessage
        illustration="ILLUSTRATIONS_BLANK_NOTIFICATION"
        email={auth.currentUser?.email ?? settings.SAMPLE_EMAIL}
        text={steps.join('\n')}
      >
        <BodyText3 color="secondary" textAlign="center" margin={{ top: 8 }}>
          {t('B010_010_text_auth_verify_email_confirm_spam')}
        </BodyText3>
      </EmailMessage>
    </AuthPage>
  );
}
