import { StyleSheet, View } from 'react-native';

import { ButtonText2, CImage } from '../../components/LightDesign';
import { t } from '../../i18n';
import { picture, type DrawingName } from '../../pictures';
import { navigate } from '../../services/navigation/QuorvelNavigationModule';
import type { RouteProps } from '../../services/navigation/routes';
import { AuthPage } from './page/AuthPage';
import { MainButton } from './page/buttons';
import { EmailMessage } from './page/EmailMessage';

/** The service names a provider with or without the ending of its id at the sign-in server. */
const providers = new Map<string, { label: string; logo?: DrawingName }>([
  ['google', { label: 'Google', logo: 'IC_ACCOUNT_GOOGLE_LOGO_MEDIUM' }],
  ['apple', { label: 'Apple', logo: 'IC_ACCOUNT_APPLE_LOGO_MEDIUM' }],
  ['facebook', { label: 'Facebook' }],
  ['sso', { label: 'SSO', logo: 'IC_ACCOUNT_SSO_LOGO_MEDIUM' }],
]);

const signIn = () => navigate('AuthEmailSignInScreen');

/** An address without a password of its own has none to change. */
export function AuthResetPasswordThirdPartyScreen({ route }: RouteProps<'AuthResetPasswordThirdPartyScreen'>) {
  const { userEmail, provider } = route.params;
  const { label = '', logo } = providers.get(provider.replace('.com', '')) ?? {};
  const names = { args1: userEmail, args2: label };
  return (
    <AuthPage
      title={t('B010_010_text_auth_reset_password_header')}
      onBack={signIn}
      footer={<MainButton text={t('Word_Return_wArgs', { args: t('Word_SignIn') })} onPress={signIn} />}
    >
      <EmailMessage
        illustration="ILLUSTRATIONS_BLANK_SEARCH"
        email={userEmail}
        text={
          provider === 'sso'
            ? t('B010_010_text_auth_reset_password_description4', names)
            : t('B010_010_text_auth_reset_password_description3', names)
        }
      >
        <View style={styles.provider}>
          {logo && <CImage src={picture(logo)} />}
          <ButtonText2 bold="bold" color="secondary">
            {label}
          </ButtonText2>
        </View>
      </EmailMessage>
    </AuthPage>
  );
}

const styles = StyleSheet.create({
  provider: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8, marginTop: 16 },
});
