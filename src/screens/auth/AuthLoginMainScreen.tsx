import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { ApiModule } from '../../api';
import { isOutage } from '../../api/request';
import { ButtonA, ButtonB, CImage, ContainerColors, HeadingText5, Page, SubtitleText1 } from '../../components/legacy';
import { t } from '../../i18n';
import { picture } from '../../pictures';
import { auth } from '../../platform/auth';
import { script } from '../../platform/script';
import { useLoad } from '../../services/loading/useLoad';
import { navigate, sendScreenEvent } from '../../services/navigation/QuorvelNavigationModule';
import { StateAtoms, useAtomValue } from '../../state';

/** Leads a user who is signed in, but not through with signing up, to his next step. */
function useNextStep() {
  const account = useAtomValue(StateAtoms.UserAtom.state);
  const isOutOfReach = useAtomValue(StateAtoms.UserAtom.isOutOfReach);

  useEffect(() => {
    const session = auth.currentUser;
    const later = (ms: number, step: () => void) => void setTimeout(step, ms);
    if (!session) later(300, () => sendScreenEvent('AuthLoginMainScreen'));
    else if (!session.emailVerified) later(100, () => navigate('AuthEmailVerifyScreen'));
    // Nobody knows yet whether he has an account.
    else if (isOutOfReach) return;
    else if (!account?.email) later(100, () => navigate('AuthTermsScreen'));
    else if (account.profile) auth.signOut().catch(() => {});
    else later(100, () => navigate('ProfileInfoAddScreen'));
  }, [account, isOutOfReach]);
}

const RETRY_MS = 10_000;

/** Whoever could not be let in because the service was out of reach is let in as soon as it answers again. */
function useAnotherTry() {
  const isOutOfReach = useAtomValue(StateAtoms.UserAtom.isOutOfReach);
  const startAnew = () => void script.restart();
  useLoad({
    of: isOutOfReach || null,
    load: ApiModule.User.GET_current_user,
    show: startAnew,
    fail: (error) => !isOutage(error) && startAnew(),
    every: RETRY_MS,
  });
}

export function AuthLoginMainScreen() {
  useNextStep();
  useAnotherTry();
  return (
    <Page>
      <View style={styles.introduction}>
        <CImage src={picture('IC_AVATARS_PREMIUM_SPACE_LOGO_XXLARGE')} size={{ width: 60, height: 60 }} padding={6} />
        <HeadingText5 bold="bold" color="primary" textAlign="center" margin={{ top: 16 }}>
          {t('B010_010_text_introduce_quorvel')}
        </HeadingText5>
      </View>
      <View style={styles.waysIn}>
        <Caption text={t('B010_010_text_auth_main_header2')} />
        <ButtonA
          size="xlarge"
          text={{ value: t('Word_SignIn'), bold: 'bold' }}
          textColor={ContainerColors.white}
          onPress={() => navigate('AuthEmailSignInScreen')}
        />
        <Caption text={t('B010_010_text_auth_main_header1')} />
        <ButtonB
          size="xlarge"
          text={{ value: t('Word_SignUp'), bold: 'bold' }}
          textColor="secondary"
          onPress={() => navigate('AuthEmailSignUpScreen')}
        />
      </View>
    </Page>
  );
}

const Caption = ({ text }: { text: string }) => (
  <View style={styles.caption}>
    <SubtitleText1 bold="semi-bold" color="primary">
      {text}
    </SubtitleText1>
  </View>
);

const styles = StyleSheet.create({
  introduction: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 16 },
  waysIn: { flex: 1, paddingHorizontal: 16, paddingBottom: 8 },
  caption: { height: 56, justifyContent: 'center' },
});
