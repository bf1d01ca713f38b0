import { StyleSheet, View } from 'react-native';

import { ApiModule } from '../../api';
import { Bar } from '../../components/QuorvelDesign';
import { TitledInput } from '../../components/shared/forms/TitledInput';
import { FormButton } from '../../components/shared/pages/FormButton';
import { FormPage } from '../../components/shared/pages/FormPage';
import { t } from '../../i18n';
import { orTell, tell } from '../../services/overlays/tell';
import { rebase } from '../../services/writing/rebase';
import { createForms, useForm } from '../../services/writing/useForm';
import { StateAtoms, useAtomValue } from '../../state';
import { PolicyValue } from '../../wire/limits';
import type { CurrentUserDto } from '../../wire/records/users';
import { FixedField } from './FixedField';

const { UserAtom } = StateAtoms;

const namesOf = (user: CurrentUserDto | null) => ({
  firstName: user?.profile?.firstName ?? '',
  lastName: user?.profile?.lastName ?? '',
});

const writtenNames = createForms<ReturnType<typeof namesOf>>();

/** The names of the account. */
export function MySettingsEditMasterProfileScreen() {
  const user = useAtomValue(UserAtom.state);
  const kept = namesOf(user);
  const { fields: names, edit, save, isBusy, close } = useForm(kept, writtenNames('account'));
  const send = async (written: typeof kept, before: readonly (typeof kept)[]) => {
    const { data: latest } = await ApiModule.User.GET_current_user();
    await UserAtom.patchUserAtom(await rebase(written, before, namesOf(latest)));
    tell('toast_message_edited_user_information', 'complete');
  };
  return (
    <FormPage
      bar={<Bar size="large" hasDivider title={t('title_bar_edit_user_master_info')} />}
      footer={
        <FormButton
          text="Word_Save"
          isReady={names.firstName !== '' && names.lastName !== ''}
          isBusy={isBusy}
          onPress={() => save((written, before) => orTell(send(written, before)), close)}
        />
      }
    >
      <View style={styles.fields}>
        <TitledInput
          title={t('Word_Last_Name')}
          required
          autoComplete="family-name"
          maxCharacter={PolicyValue.PROFILE_LASTNAME_MAX_LENGTH}
          defaultValue={names.lastName}
          onChangeText={(lastName) => edit({ lastName })}
        />
        <TitledInput
          title={t('Word_First_Name')}
          required
          autoComplete="given-name"
          maxCharacter={PolicyValue.PROFILE_FIRSTNAME_MAX_LENGTH}
          defaultValue={names.firstName}
          onChangeText={(firstName) => edit({ firstName })}
        />
        <FixedField title={t('Word_Email')} text={user?.email} />
      </View>
    </FormPage>
  );
}

const styles = StyleSheet.create({ fields: { gap: 16 } });
