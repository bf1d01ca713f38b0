import { Keyboard, StyleSheet, View } from 'react-native';

import { ApiModule } from '../../api';
import { NavigationBar } from '../../components/QuorvelDesign';
import { TitledInput } from '../../components/shared/forms/TitledInput';
import { FormButton } from '../../components/shared/pages/FormButton';
import { FormPage } from '../../components/shared/pages/FormPage';
import { t } from '../../i18n';
import type { RouteProps } from '../../services/navigation/routes';
import { orTell, tell } from '../../services/overlays/tell';
import { privacy } from '../../services/privacy';
import { getDisplayName } from '../../services/text/names';
import { createNewForms, useForm } from '../../services/writing/useForm';
import { StateAtoms, useAtomValue } from '../../state';
import { contactMail, isReport } from './contactMail';

const SHORTEST = 10;

const messages = createNewForms<{ message: string; from: string }>();

/** Writes to the service's support: a question, or a report on what another screen has named. */
export function MyContactQuorvelScreen({ route: { params: about = {} } }: RouteProps<'MyContactQuorvelScreen'>) {
  const user = useAtomValue(StateAtoms.UserAtom.state);
  const { fields, edit, save, isBusy, close } = useForm(
    { message: '', from: user?.email ?? '' },
    messages(JSON.stringify(about)),
  );
  const { message, from } = fields;

  const send = () => {
    if (message.length < SHORTEST) return tell('atLeast_10', 'warning');
    if (!privacy.isEmailValid(from)) return tell('email_invalid', 'warning');
    const name = getDisplayName(user?.profile?.firstName, user?.profile?.lastName);
    Keyboard.dismiss();
    return save(async (sent) => {
      const isSent = await orTell(ApiModule.Mail.POST_mails(contactMail({ ...sent, name, about })));
      if (isSent) tell('mail_sent_success', 'complete');
      return isSent && sent;
    }, close);
  };
  return (
    <FormPage
      bar={<NavigationBar title={t(isReport(about) ? 'Word_Report' : 'Word_Contact')} hasDivider />}
      footer={<FormButton text="Word_Send" isReady={message !== '' && from !== ''} isBusy={isBusy} onPress={send} />}
    >
      <View style={[styles.fields, isBusy && styles.sending]}>
        <TitledInput
          title={t('H010_010_text_contact_message')}
          required
          multiline
          hideClearButton
          defaultValue={message}
          placeholder={t('textinput_placeholder_contact_quorvel')}
          onChangeText={(typed) => edit({ message: typed })}
          style={styles.message}
        />
        <TitledInput
          title={t('Word_Email')}
          required
          defaultValue={from}
          keyboardType="email-address"
          autoCapitalize="none"
          onChangeText={(typed) => edit({ from: typed })}
        />
      </View>
    </FormPage>
  );
}

const styles = StyleSheet.create({
  fields: { gap: 24 },
  // What is on its way can't be changed.
  sending: { pointerEvents: 'none' },
  message: { height: 364 },
});
