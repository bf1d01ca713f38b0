import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { BodyText3, CImage, SubtitleText1 } from '../../components/LightDesign';
import { NeutralColor } from '../../components/QuorvelDesign';
import { FlowBar } from '../../components/shared/pages/FlowBar';
import { FormButton } from '../../components/shared/pages/FormButton';
import { FormPage } from '../../components/shared/pages/FormPage';
import { t } from '../../i18n';
import { picture } from '../../pictures';
import { useOneAtATime } from '../../services/loading/useOneAtATime';
import { beginNavigation } from '../../services/navigation/beginNavigation';
import { navigate } from '../../services/navigation/QuorvelNavigationModule';
import { StateAtoms, useAtomValue } from '../../state';
import { PasswordField } from './password/PasswordField';
import { orTellWhyNot, reauthenticate } from './password/reauthenticate';

/** Only who knows the old password may set a new one. */
export function MySettingsCheckPasswordScreen() {
  const email = useAtomValue(StateAtoms.UserAtom.state)?.email ?? '';
  const [password, setPassword] = useState('');
  const { isBusy, run } = useOneAtATime();
  const check = async () => {
    const isStillWanted = beginNavigation();
    const isProved = await orTellWhyNot(reauthenticate(email, password.trim()));
    if (isProved && isStillWanted()) navigate('MySettingsChangePasswordScreen', { email, password });
  };
  return (
    <FormPage
      bar={<FlowBar title="Word_Change_Password" />}
      footer={<FormButton text="Word_Next" isReady={password !== ''} isBusy={isBusy} onPress={() => void run(check)} />}
    >
      <View style={styles.reason}>
        <BodyText3 color="secondary">{t('H010_010_text_nudge_change_password')}</BodyText3>
      </View>
      <View style={styles.account}>
        <CImage src={picture('IC_ACCOUNT_EMAIL_LOGO_MEDIUM')} />
        <SubtitleText1 color="primary" bold="semi-bold" numberOfLines={1} shrinkWidth>
          {email}
        </SubtitleText1>
      </View>
      <PasswordField
        title={t('Word_Password')}
        autoComplete="current-password"
        returnKeyType="done"
        onChangeText={setPassword}
        onSubmitEditing={() => password && void run(check)}
      />
    </FormPage>
  );
}

const styles = StyleSheet.create({
  reason: { padding: 12, borderRadius: 12, backgroundColor: NeutralColor['neutral-95'] },
  account: { flexDirection: 'row', alignItems: 'center', gap: 12, height: 64 },
});
