import { t } from '../../i18n';
import { auth } from '../../platform/auth';
import { useOneAtATime } from '../../services/loading/useOneAtATime';
import { navigate } from '../../services/navigation/QuorvelNavigationModule';
import type { RouteProps } from '../../services/navigation/routes';
import { tell } from '../../services/overlays/tell';
import { AuthPage } from './page/AuthPage';
import { MainButton, SecondButton } from './page/buttons';
import { EmailMessage } from './page/EmailMessage';

async function sendAgain(email: string) {
  try {
    await auth.sendPasswordReset(email);
    tell('resetPassword_toast_sendEmail', 'complete');
  } catch {
    tell('resetPassword_toast_failSendEmail', 'warning');
  }
}

const signIn = () => navigate('AuthEmailSignInScreen');

export function AuthResetPasswordCompleteScreen({ route }: RouteProps<'AuthResetPasswordCompleteScreen'>) {
  const { userEmail } = route.params;
  const { run } = useOneAtATime();
  return (
    <AuthPage
      title={t('B010_010_text_auth_reset_password_header')}
      onBack={signIn}
      footer={
        <>
          <MainButton text={t('Word_SignIn')} onPress={signIn} />
          <SecondButton
            text={t('B010_010_text_auth_verify_email_reset_email')}
            onPress={() => void run(() => sendAgain(userEmail))}
          />
        </>
      }
    >
      <EmailMessage
        illustration="ILLUSTRATIONS_BLANK_SEARCH"
        email={userEmail}
        text={t('B010_010_text_auth_reset_password_description2')}
      />
    </AuthPage>
  );
}
