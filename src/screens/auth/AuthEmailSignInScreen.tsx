import { useRef, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';

import {
  ButtonA,
  ButtonC,
  ContainerColors,
  HeadingText6,
  NavigationTitleBarA,
  SubtitleText2,
  TextInputA,
  type TextInputAHandle,
} from '../../components/legacy';
import { currentLanguage, t } from '../../i18n';
import { picture, type DrawingName } from '../../pictures';
import { KeyboardScrollView } from '../../platform/keyboard';
import { settings } from '../../platform/settings';
import { deviceInfo } from '../../services/deviceInfo';
import { useOneAtATime } from '../../services/loading/useOneAtATime';
import { goBack, navigate } from '../../services/navigation/QuorvelNavigationModule';
import { UniversalManager } from '../../services/UniversalManager';
import { signInByEmail } from './signInByEmail';
import { signInWithApple, signInWithGoogle } from './signInByProvider';

/** After so many refusals help is offered. */
const TROUBLE = 2;

function openHelp() {
  const language = currentLanguage() === 'ko' ? 'ko' : 'en';
  void UniversalManager.showInnAppBrowser(settings.SIGN_IN_HELP_URL.replace('{language}', language), true);
}

export function AuthEmailSignInScreen() {
  const [email, setEmail] = useState('');
  const [password, setPassword] = useState('');
  const [refusals, setRefusals] = useState(0);
  const { isBusy, run } = useOneAtATime();
  const emailField = useRef<TextInputAHandle>(null);
  const passwordField = useRef<TextInputAHandle>(null);

  const signIn = () =>
    void run(async () => {
      Keyboard.dismiss();
      const [address, secret] = [email.trim(), password.trim()];
      emailField.current?.updateValue(address);
      passwordField.current?.updateValue(secret);
      const { isRefused } = await signInByEmail(address, secret);
      if (isRefused) setRefusals((count) => count + 1);
    });

  return (
    <View style={styles.page}>
      <NavigationTitleBarA title={t('Word_SignIn')} onPressNavigate={goBack} />
      <KeyboardScrollView contentContainerStyle={styles.content}>
        <ProviderButtons />
        <View style={styles.or}>
          <View style={styles.line} />
          <SubtitleText2 bold="bold" color="tertiary">
            {t('Word_OR')}
          </SubtitleText2>
          <View style={styles.line} />
        </View>
        <HeadingText6 bold="bold" color="primary" margin={{ bottom: 12 }}>
          {t('B010_010_text_auth_signin_header2')}
        </HeadingText6>
        <Caption text={t('Word_Email')} />
        <TextInputA
          ref={emailField}
          size="large"
          accessibilityLabel={t('Word_Email')}
          placeholder={settings.SAMPLE_EMAIL}
          keyboardType="email-address"
          autoCapitalize="none"
          autoComplete="email"
          spellCheck={false}
          onChangeText={setEmail}
        />
        <Caption text={t('Word_Password')} />
        <TextInputA
          ref={passwordField}
          size="large"
          accessibilityLabel={t('Word_Password')}
          placeholder="••••••••••"
          secureTextEntry
          autoComplete="current-password"
          returnKeyType="done"
          onChangeText={setPassword}
          onSubmitEditing={signIn}
        />
        <View style={styles.help}>
          <ButtonC
            size="medium"
            text={t('B010_010_text_auth_signin_forgot_password')}
            onPress={() => navigate('AuthResetPasswordCheckEmailScreen')}
          />
          {refusals >= TROUBLE && (
            <ButtonC size="medium" text={t('B010_010_text_auth_signin_have_trouble')} onPress={openHelp} />
          )}
        </View>
      </KeyboardScrollView>
      <View style={styles.footer}>
        <ButtonA
          size="xlarge"
          state={isBusy ? 'progress' : email && password ? 'normal' : 'disabled'}
          text={{ value: t('Word_SignIn'), bold: 'bold' }}
          textColor={ContainerColors.white}
          onPress={signIn}
        />
      </View>
    </View>
  );
}

function ProviderButtons() {
  const logo = (name: DrawingName) => ({ src: picture(name), size: 'medium', position: 'left' }) as const;
  return (
    <View style={styles.providers}>
      <ButtonA
        size="xlarge"
        text={{ value: t('Word_SignIn_With_Apple'), bold: 'bold' }}
        textColor={ContainerColors.white}
        backgroundColor={{ normal: '#0c0e12' }}
        icon={logo('IC_ACCOUNT_APPLE_WHITE_LOGO_MEDIUM')}
        onPress={() => void signInWithApple()}
      />
      <ButtonA
        size="xlarge"
        text={{ value: t('Word_SignIn_With_Google'), bold: 'bold' }}
        textColor="primary"
        backgroundColor={{ normal: '#ecf6fe' }}
        icon={logo('IC_ACCOUNT_GOOGLE_LOGO_MEDIUM')}
        onPress={() => void signInWithGoogle()}
      />
      <ButtonA
        size="xlarge"
        text={{ value: t('Word_SignIn_With_SSO'), bold: 'bold' }}
        textColor="primary"
        backgroundColor={{ normal: '#f2f3f7' }}
        icon={logo('IC_ACCOUNT_SSO_LOGO_MEDIUM')}
        onPress={() => navigate('AuthSSOSignInScreen')}
      />
    </View>
  );
}

const Caption = ({ text }: { text: string }) => (
  <SubtitleText2 bold="semi-bold" color="secondary" margin={{ top: 12, bottom: 4, left: 4 }}>
    {text}
  </SubtitleText2>
);

const styles = StyleSheet.create({
  page: {
    flex: 1,
    backgroundColor: ContainerColors.white,
    paddingTop: deviceInfo.safeAreaTopSpace,
    paddingBottom: deviceInfo.safeAreaBottomSpace,
  },
  content: { paddingHorizontal: 16, paddingVertical: 12 },
  providers: { gap: 12 },
  or: { flexDirection: 'row', alignItems: 'center', gap: 12, marginVertical: 20 },
  line: { flex: 1, height: 1, backgroundColor: '#f2f3f7' },
  help: { marginTop: 12, gap: 4 },
  footer: { paddingHorizontal: 16, paddingVertical: 8 },
});
