import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Bar } from '../../components/QuorvelDesign';
import { TitledInput } from '../../components/shared/forms/TitledInput';
import { FormButton } from '../../components/shared/pages/FormButton';
import { FormPage } from '../../components/shared/pages/FormPage';
import { t } from '../../i18n';
import { useOneAtATime } from '../../services/loading/useOneAtATime';
import { orTell, tell } from '../../services/overlays/tell';
import { useUnsent } from '../../services/unsent';
import { StateAtoms, useAtomValue } from '../../state';
import { PolicyValue } from '../../wire/limits';
import { FixedField } from './FixedField';

const { UserAtom } = StateAtoms;

/** The names of the account. */
export function MySettingsEditMasterProfileScreen() {
  const user = useAtomValue(UserAtom.state);
  const [firstName, setFirstName] = useState(user?.profile?.firstName ?? '');
  const [lastName, setLastName] = useState(user?.profile?.lastName ?? '');
  const { isBusy, run } = useOneAtATime();
  const close = useUnsent(
    firstName !== (user?.profile?.firstName ?? '') || lastName !== (user?.profile?.lastName ?? ''),
  );
  const save = async () => {
    if (!(await orTell(UserAtom.patchUserAtom({ firstName, lastName })))) return;
    tell('toast_message_edited_user_information', 'complete');
    close();
  };
  return (
    <FormPage
      bar={<Bar size="large" hasDivider title={t('title_bar_edit_user_master_info')} />}
      footer={
        <FormButton
          text="Word_Save"
          isReady={firstName !== '' && lastName !== ''}
          isBusy={isBusy}
          onPress={() => void run(save)}
        />
      }
    >
      <View style={styles.fields}>
        <TitledInput
          title={t('Word_Last_Name')}
          required
          autoComplete="family-name"
          maxCharacter={PolicyValue.PROFILE_LASTNAME_MAX_LENGTH}
          defaultValue={lastName}
          onChangeText={setLastName}
        />
        <TitledInput
          title={t('Word_First_Name')}
          required
          autoComplete="given-name"
          maxCharacter={PolicyValue.PROFILE_FIRSTNAME_MAX_LENGTH}
          defaultValue={firstName}
          onChangeText={setFirstName}
        />
        <FixedField title={t('Word_Email')} text={user?.email} />
      </View>
    </FormPage>
  );
}

const styles = StyleSheet.create({ fields: { gap: 16 } });
