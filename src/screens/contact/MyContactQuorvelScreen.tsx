import { StyleSheet, View } from 'react-native';

import { ApiModule } from '../../api';
import { NavigationBar } from '../../components/QuorvelDesign';
import { TitledInput } from '../../components/shared/forms/TitledInput';
import { FormButton } from '../../components/shared/pages/FormButton';
import { FormPage } from '../../components/shared/pages/FormPage';
import { t } from '../../i18n';
import { useOneAtATime } from '../../services/loading/useOneAtATime';
import type { RouteProps } from '../../services/navigation/routes';
import { orTell, tell } from '../../services/overlays/tell';
import { privacy } from '../../services/privacy';
import { getDisplayName } from '../../services/text/names';
import { useUnsent } from '../../services/writing/unsent';
import { createRefused, useGivenBack } from '../../services/writing/useGivenBack';
import { StateAtoms, useAtomValue } from '../../state';
import { contactMail, isReport } from './contactMail';

const SHORTEST = 10;

const refusedMessages = createRefused<{ message: string; from: string }>();

/** Writes to the service's support: a question, or a report on what another screen has named. */
export function MyContactQuorvelScreen({ route: { params: about = {} } }: RouteProps<'MyContactQuorvelScreen'>) {
  const user = useAtomValue(StateAtoms.UserAtom.state);
  const { form, setForm, giveBack } = useGivenBack(refusedMessages(JSON.stringify(about)), {
    message: '',
    from: user?.email ?? '',
  });
  const { message, from } = form;
  const edit = (changed: Partial<typeof form>) => setForm((now) => ({ ...now, ...changed }));
  const { isBusy, run } = useOneAtATime();
  const close = useUnsent(message !== '' && !isBusy);

  const send = async () => {
    if (message.length < SHORTEST) return tell('atLeast_10', 'warning');
    if (!privacy.isEmailValid(from)) return tell('email_invalid', 'warning');
    const name = getDisplayName(user?.profile?.firstName, user?.profile?.lastName);
    if (!(await orTell(ApiModule.Mail.POST_mails(contactMail({ from, name, message, about }))))) return giveBack();
    close();
    return tell('mail_sent_success', 'complete');
  };
  return (
    <FormPage
      bar={<NavigationBar title={t(isReport(about) ? 'Word_Report' : 'Word_Contact')} hasDivider />}
      footer={
        <FormButton
          text="Word_Send"
          isReady={message !== '' && from !== ''}
          isBusy={isBusy}
          onPress={() => void run(send)}
        />
      }
    >
      <View style={styles.fields}>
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

const styles = StyleSheet.create({ fields: { gap: 24 }, message: { height: 364 } });
