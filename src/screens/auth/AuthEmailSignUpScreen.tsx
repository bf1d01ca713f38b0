import { useState } from 'react';

import { HeadingText6 } from '../../components/LightDesign';
import { EmailField, Fault, PasswordField, Refusal } from '../../components/shared/forms/fields';
import { PasswordRules } from '../../components/shared/forms/PasswordRules';
import { t } from '../../i18n';
import { AuthProvider } from '../../services/account/AuthProvider';
import { useOneAtATime } from '../../services/loading/useOneAtATime';
import { goBack } from '../../services/navigation/QuorvelNavigationModule';
import { privacy } from '../../services/privacy';
import { AuthPage } from './page/AuthPage';
import { MainButton } from './page/buttons';
import { Providers } from './page/providers';
import { signUpByEmail } from './signUpByEmail';

/** Whoever signs up with a provider may have been here a long time ago. */
const wakeAccount = () => AuthProvider.reloginInactiveThirdPartyUser();

export function AuthEmailSignUpScreen() {
  const { isBusy, run } = useOneAtATime();
  const [email, setEmail] = useState('');
  const [password, setPassword] = useState('');
  const [confirmation, setConfirmation] = useState('');
  const [taken, setTaken] = useState<string>();
  const isComplete =
    privacy.isEmailValid(email) &&
    privacy.isPwdLength(password) &&
    privacy.isPwdRegexCondition(password) &&
    confirmation === password;

  const signUp = () =>
    void run(async () => {
      const { isTaken } = await signUpByEmail(email, password);
      if (isTaken) setTaken(email);
    });

  return (
    <AuthPage
      title={t('Word_SignUp')}
      onBack={goBack}
      footer={
        <>
          {!password.startsWith(confirmation) && <Fault text={t('changePassword_error_dismatch')} />}
          <MainButton text={t('Word_SignUp')} isReady={isComplete} isBusy={isBusy} onPress={signUp} />
        </>
      }
    >
      <Providers way="SignUp" lastStep={wakeAccount} />
      <HeadingText6 bold="bold" color="primary">
        {t('B010_010_text_auth_signup_header2')}
      </HeadingText6>
      <EmailField onChangeText={setEmail} />
      {email !== '' && !privacy.isEmailValid(email) && <Fault text={t('email_invalid')} />}
      {email === taken && <Refusal text={t('signup_error_registeredEmail')} />}
      <PasswordField isNew caption={t('Word_Password')} onChangeText={setPassword} />
      <PasswordRules password={password} />
      <PasswordField
        isNew
        caption={t('Word_Password_Confirm')}
        returnKeyType="done"
        onChangeText={setConfirmation}
        onSubmitEditing={() => isComplete && signUp()}
      />
    </AuthPage>
  );
}
