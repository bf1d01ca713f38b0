import { useRef, useState } from 'react';
import { Keyboard, StyleSheet, View, type ScrollView } from 'react-native';

import { ButtonC, HeadingText6, type TextInputAHandle } from '../../components/LightDesign';
import { EmailField, PasswordField } from '../../components/shared/forms/fields';
import { currentLanguage, t } from '../../i18n';
import { settings } from '../../platform/settings';
import { openPage } from '../../services/arrivals/UniversalManager';
import { useOneAtATime } from '../../services/loading/useOneAtATime';
import { goBack, navigate } from '../../services/navigation/QuorvelNavigationModule';
import { helpPage } from '../../services/text/addresses';
import { AuthPage } from './page/AuthPage';
import { MainButton } from './page/buttons';
import { ProviderButton, Providers } from './page/providers';
import { signInByEmail } from './signInByEmail';

/** After so many refusals help is offered. */
const TROUBLE = 2;

const openHelp = () => openPage(helpPage(settings.SIGN_IN_HELP_URL, currentLanguage()));

export function AuthEmailSignInScreen() {
  const [email, setEmail] = useState('');
  const [password, setPassword] = useState('');
  const [refusals, setRefusals] = useState(0);
  const { isBusy, run } = useOneAtATime();
  const emailField = useRef<TextInputAHandle>(null);
  const passwordField = useRef<TextInputAHandle>(null);
  const scroll = useRef<ScrollView>(null);
  const isComplete = Boolean(email && password);

  const signIn = () =>
    void run(async () => {
      Keyboard.dismiss();
      const [address, secret] = [email.trim(), password.trim()];
      emailField.current?.updateValue(address);
      passwordField.current?.updateValue(secret);
      setEmail(address);
      setPassword(secret);
      const { isRefused } = await signInByEmail(address, secret);
      if (isRefused) setRefusals((count) => count + 1);
    });

  return (
    <AuthPage
      title={t('Word_SignIn')}
      onBack={goBack}
      scrollRef={(view) => void (scroll.current = view)}
      footer={<MainButton text={t('Word_SignIn')} isReady={isComplete} isBusy={isBusy} onPress={signIn} />}
    >
      <Providers way="SignIn">
        <ProviderButton
          provider="sso"
          text={t('Word_SignIn_With_SSO')}
          onPress={() => navigate('AuthSSOSignInScreen')}
        />
      </Providers>
      <HeadingText6 bold="bold" color="primary">
        {t('B010_010_text_auth_signin_header2')}
      </HeadingText6>
      <EmailField ref={emailField} onChangeText={setEmail} />
      <PasswordField
        ref={passwordField}
        caption={t('Word_Password')}
        returnKeyType="done"
        onChangeText={setPassword}
        onSubmitEditing={() => isComplete && signIn()}
      />
      <View style={styles.help}>
        <ButtonC
          size="medium"
          text={t('B010_010_text_auth_signin_forgot_password')}
          onPress={() => navigate('AuthResetPasswordCheckEmailScreen')}
        />
        {refusals >= TROUBLE && (
          // On small phones it comes below what can be seen.
          <View onLayout={() => scroll.current?.scrollToEnd()}>
            <ButtonC size="medium" text={t('B010_010_text_auth_signin_have_trouble')} onPress={openHelp} />
          </View>
        )}
      </View>
    </AuthPage>
  );
}

const styles = StyleSheet.create({ help: { marginTop: 12, gap: 4 } });
