import { StyleSheet, View } from 'react-native';

// Each from its own file: through their index, all components would be read before the first view stands.
import { CImage } from '../../components/core/CImage';
import { Page } from '../../components/core/Page';
import { HeadingText5, SubtitleText1 } from '../../components/LightDesign/typography';
import { t } from '../../i18n';
import { drawing } from '../../pictures';
import { MainButton, SecondButton } from './page/buttons';

export type WayIn = 'AuthEmailSignInScreen' | 'AuthEmailSignUpScreen';

interface Props {
  open: (screen: WayIn) => void;
  /** What was asked for and is still to come. */
  opening?: WayIn;
}

/** Greets whoever is signed out with the two ways in. */
export const Welcome = ({ open, opening }: Props) => (
  <Page>
    <View style={styles.introduction}>
      <CImage src={drawing('IC_AVATARS_PREMIUM_SPACE_LOGO_XXLARGE')} size={{ width: 60, height: 60 }} padding={6} />
      <HeadingText5 bold="bold" color="primary" textAlign="center" margin={{ top: 16 }}>
        {t('B010_010_text_introduce_quorvel')}
      </HeadingText5>
    </View>
    <View style={styles.waysIn}>
      <Caption text={t('B010_010_text_auth_main_header2')} />
      <MainButton
        text={t('Word_SignIn')}
        isBusy={opening === 'AuthEmailSignInScreen'}
        onPress={() => open('AuthEmailSignInScreen')}
      />
      <Caption text={t('B010_010_text_auth_main_header1')} />
      <SecondButton
        text={t('Word_SignUp')}
        isBusy={opening === 'AuthEmailSignUpScreen'}
        onPress={() => open('AuthEmailSignUpScreen')}
      />
    </View>
  </Page>
);

const Caption = ({ text }: { text: string }) => (
  <View style={styles.caption}>
    <SubtitleText1 bold="semi-bold" color="primary">
      {text}
    </SubtitleText1>
  </View>
);

const LINE = 56;

const styles = StyleSheet.create({
  introduction: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 16 },
  /** Beside another app the window may be so low that the introduction has to give way. */
  waysIn: { flex: 1, minHeight: 4 * LINE + 8, paddingHorizontal: 16, paddingBottom: 8 },
  caption: { height: LINE, justifyContent: 'center' },
});
