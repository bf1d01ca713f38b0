import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { ApiModule } from '../../api';
import { orDone } from '../../api/failures';
import { BodyText2, ContainerColors, SubtitleText1, SubtitleText2 } from '../../components/LightDesign';
import { Caption, Field } from '../../components/shared/forms/fields';
import { currentLanguage, LanguageCode, t } from '../../i18n';
import { auth } from '../../platform/auth';
import { script } from '../../platform/script';
import { getRandomProfile } from '../../services/files/defaultProfiles';
import { useOneAtATime } from '../../services/loading/useOneAtATime';
import { orTell } from '../../services/overlays/tell';
import { PolicyValue } from '../../wire/limits';
import { AuthPage } from './page/AuthPage';
import { MainButton } from './page/buttons';

const fields = {
  firstName: {
    caption: 'Word_First_Name',
    example: 'example_firstName',
    autoComplete: 'given-name',
    limit: PolicyValue.PROFILE_FIRSTNAME_MAX_LENGTH,
  },
  lastName: {
    caption: 'Word_Last_Name',
    example: 'example_lastName',
    autoComplete: 'family-name',
    limit: PolicyValue.PROFILE_LASTNAME_MAX_LENGTH,
  },
} as const;

/** In Korean the family comes first. */
const fieldOrder = () =>
  currentLanguage() === LanguageCode.ko ? (['lastName', 'firstName'] as const) : (['firstName', 'lastName'] as const);

const hasProfile = async () => Boolean((await ApiModule.User.GET_current_user()).data.profile);

/** The last step of signing up: a name, and a picture drawn by lot. */
export function AuthAddProfileScreen() {
  const { isBusy, run } = useOneAtATime();
  const [names, setNames] = useState({ firstName: '', lastName: '' });
  const [pictureUrl] = useState(() => String(getRandomProfile()));
  const session = auth.currentUser;
  const isFromApple = session?.providerIds[0]?.includes('apple');

  const profile = { firstName: names.firstName.trim(), lastName: names.lastName.trim(), pictureUrl };
  const isComplete = profile.firstName !== '' && profile.lastName !== '';
  const save = () =>
    void run(async () => {
      if (await orTell(orDone(ApiModule.User.POST_userProfile(profile), hasProfile))) await script.restart();
    });

  return (
    <AuthPage
      title={t('navigationBar_title_register_profile')}
      footer={
        <>
          {isFromApple && (
            <SubtitleText2 bold="semi-bold" color="#a2acc8" textAlign="center">
              {t('B020_text_profile_from_apple')}
            </SubtitleText2>
          )}
          <MainButton text={t('Word_Confirm')} isReady={isComplete} isBusy={isBusy} onPress={save} />
        </>
      }
    >
      {isFromApple && (
        <SubtitleText1 bold="semi-bold" color="primary">
          {t('B020_text_profile_input_description')}
        </SubtitleText1>
      )}
      {fieldOrder().map((name, index) => {
        const { caption, example, autoComplete, limit } = fields[name];
        const submits = index === 1 && isComplete;
        return (
          <Field
            key={name}
            isRequired
            size="medium"
            maxCharacter={limit}
            caption={t(caption)}
            placeholder={t(example)}
            autoComplete={autoComplete}
            onChangeText={(text) => setNames((typed) => ({ ...typed, [name]: text }))}
            returnKeyType={submits ? 'done' : 'default'}
            onSubmitEditing={submits ? save : undefined}
          />
        );
      })}
      <Caption text={t('Word_Email')} />
      <View style={styles.email}>
        <BodyText2 color="secondary">{session?.email ?? ''}</BodyText2>
      </View>
    </AuthPage>
  );
}

const styles = StyleSheet.create({
  email: { marginTop: 4, padding: 12, borderRadius: 8, backgroundColor: ContainerColors.f2f3f7 },
});
