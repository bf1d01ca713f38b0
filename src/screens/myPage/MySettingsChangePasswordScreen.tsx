import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Fault } from '../../components/shared/forms/fields';
import { PasswordRules } from '../../components/shared/forms/PasswordRules';
import { FlowBar } from '../../components/shared/pages/FlowBar';
import { FormButton } from '../../components/shared/pages/FormButton';
import { FormPage } from '../../components/shared/pages/FormPage';
import { t } from '../../i18n';
import { useOneAtATime } from '../../services/loading/useOneAtATime';
import { beginNavigation } from '../../services/navigation/beginNavigation';
import { navigate } from '../../services/navigation/QuorvelNavigationModule';
import type { RouteProps } from '../../services/navigation/routes';
import { tell } from '../../services/overlays/tell';
import { privacy } from '../../services/privacy';
import { changePassword } from './password/changePassword';
import { PasswordField } from './password/PasswordField';
import { orTellWhyNot } from './password/reauthenticate';

export function MySettingsChangePasswordScreen({ route }: RouteProps<'MySettingsChangePasswordScreen'>) {
  const { email, password } = route.params;
  const [next, setNext] = useState('');
  const [repetition, setRepetition] = useState('');
  const { isBusy, run } = useOneAtATime();
  const isComplete = privacy.isPwdLength(next) && privacy.isPwdRegexCondition(next) && next === repetition;
  const change = async () => {
    const isStillWanted = beginNavigation();
    if (!(await orTellWhyNot(changePassword(email, password.trim(), next)))) return;
    if (isStillWanted()) navigate('MySettingsAccountInfoScreen');
    tell('accountInfo_toast_resetPassword', 'complete');
  };
  return (
    <FormPage
      bar={<FlowBar title="Word_Change_Password" />}
      footer={
        <>
          {!next.startsWith(repetition) && <Fault text={t('changePassword_error_dismatch')} />}
          <FormButton
            text="Word_Change_Password"
            isReady={isComplete}
            isBusy={isBusy}
            onPress={() => void run(change)}
          />
        </>
      }
    >
      <PasswordField title={t('Word_New_Password')} required autoComplete="new-password" onChangeText={setNext} />
      <PasswordRules password={next} />
      <View style={styles.repetition}>
        <PasswordField
          title={t('Word_Repeat_Password')}
          required
          autoComplete="new-password"
          onChangeText={setRepetition}
        />
      </View>
    </FormPage>
  );
}

const styles = StyleSheet.create({ repetition: { marginTop: 16 } });
