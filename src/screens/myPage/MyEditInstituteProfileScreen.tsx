import { StyleSheet, View } from 'react-native';

import { Bar } from '../../components/QuorvelDesign';
import { TitledInput } from '../../components/shared/forms/TitledInput';
import { FormButton } from '../../components/shared/pages/FormButton';
import { FormPage } from '../../components/shared/pages/FormPage';
import { t } from '../../i18n';
import { useMemberProfile } from '../../services/institutes/instituteProfiles';
import { createForms, useForm } from '../../services/writing/useForm';
import { StateAtoms, useAtomValue } from '../../state';
import { PolicyValue } from '../../wire/limits';
import type { InstituteMemberProfile } from '../../wire/records/instituteMembers';
import { FixedField } from './FixedField';
import { ProfilePicture } from './profile/ProfilePicture';
import { saveProfile, textsOf, type ProfileFields } from './profile/saveProfile';

const profiles = createForms<ProfileFields>();

/** How the user shows in the chosen organisation, apart from the account. */
export function MyEditInstituteProfileScreen() {
  const profile = useMemberProfile();
  return profile && <Editor key={profile.id} profile={profile} />;
}

function Editor({ profile }: { profile: InstituteMemberProfile }) {
  const account = useAtomValue(StateAtoms.UserAtom.state);
  const kept: ProfileFields = textsOf(profile);
  const { fields, edit, save, isBusy } = useForm(kept, profiles(`profile ${profile.id}`));
  return (
    <FormPage
      bar={<Bar size="large" hasDivider title={t('Word_Profile_Edit')} />}
      footer={
        <FormButton
          text="Word_Save"
          isReady={fields.displayName !== ''}
          isBusy={isBusy}
          onPress={() => save((written, before) => saveProfile(profile, written, before))}
        />
      }
    >
      <View style={styles.fields}>
        <ProfilePicture
          chosen={fields.picture}
          pictureUrl={profile.pictureUrl || account?.profile?.pictureUrl || '0'}
          onChoose={(picture) => edit({ picture })}
        />
        <TitledInput
          title={t('Word_Name')}
          required
          maxCharacter={PolicyValue.INSTITUTE_MEMBER_DISPLAY_NAME_MAX_LENGTH}
          defaultValue={fields.displayName}
          onChangeText={(displayName) => edit({ displayName })}
        />
        <FixedField title={t('Word_Email')} text={account?.email} />
        <FixedField title={t('title_text_arriliated_org')} text={profile.name} />
        <TitledInput
          title={t('statusMessage_title')}
          multiline
          hideClearButton
          style={styles.message}
          maxCharacter={PolicyValue.INSTITUTE_MEMBER_MESSAGE_MAX_LENGTH}
          placeholder={t('H010_010_placeHolder_introduction')}
          defaultValue={fields.message}
          onChangeText={(message) => edit({ message })}
        />
      </View>
    </FormPage>
  );
}

const styles = StyleSheet.create({ fields: { gap: 16 }, message: { height: 128 } });
