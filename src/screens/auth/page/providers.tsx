import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { BadgeColors, ButtonA, ContainerColors, Light, SubtitleText2 } from '../../../components/LightDesign';
import { t } from '../../../i18n';
import { picture } from '../../../pictures';
import { useOneAtATime } from '../../../services/loading/useOneAtATime';
import { signInWithApple, signInWithGoogle, type LastStep } from '../signInByProvider';

const looks = {
  apple: { logo: 'IC_ACCOUNT_APPLE_WHITE_LOGO_MEDIUM', ink: ContainerColors.white, ground: Light[900] },
  google: { logo: 'IC_ACCOUNT_GOOGLE_LOGO_MEDIUM', ink: 'primary', ground: BadgeColors.skyblue },
  sso: { logo: 'IC_ACCOUNT_SSO_LOGO_MEDIUM', ink: 'primary', ground: ContainerColors.f2f3f7 },
} as const;

interface ButtonProps {
  provider: keyof typeof looks;
  text: string;
  onPress: () => void | Promise<void>;
}

/** A way in without a password of its own. */
export function ProviderButton({ provider, text, onPress }: ButtonProps) {
  const { logo, ink, ground } = looks[provider];
  const { run } = useOneAtATime();
  return (
    <ButtonA
      size="xlarge"
      text={{ value: text, bold: 'bold' }}
      textColor={ink}
      backgroundColor={{ normal: ground }}
      icon={{ src: picture(logo), size: 'medium', position: 'left' }}
      onPress={() => void run(async () => onPress())}
    />
  );
}

interface Props {
  way: 'SignIn' | 'SignUp';
  lastStep?: LastStep;
  /** Further buttons. */
  children?: ReactNode;
}

/** The ways without a password, above the one with. */
export const Providers = ({ way, lastStep, children }: Props) => (
  <>
    <View style={styles.buttons}>
      <ProviderButton provider="apple" text={t(`Word_${way}_With_Apple`)} onPress={() => signInWithApple(lastStep)} />
      <ProviderButton
        provider="google"
        text={t(`Word_${way}_With_Google`)}
        onPress={() => signInWithGoogle(lastStep)}
      />
      {children}
    </View>
    <View style={styles.row}>
      <View style={styles.line} />
      <SubtitleText2 bold="bold" color="tertiary">
        {t('Word_OR')}
      </SubtitleText2>
      <View style={styles.line} />
    </View>
  </>
);

const styles = StyleSheet.create({
  buttons: { gap: 12 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, marginVertical: 16 },
  line: { flex: 1, height: 1, backgroundColor: Light[100] },
});
