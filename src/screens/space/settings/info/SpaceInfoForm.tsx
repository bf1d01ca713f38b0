import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';

import { TitledInput } from '../../../../components/shared/forms/TitledInput';
import { FormButton } from '../../../../components/shared/pages/FormButton';
import { FormPage } from '../../../../components/shared/pages/FormPage';
import { t } from '../../../../i18n';
import { useMemberProfile } from '../../../../services/institutes/instituteProfiles';
import { createForms, useForm } from '../../../../services/writing/useForm';
import { PolicyValue } from '../../../../wire/limits';
import type { SpaceDetailDto } from '../../../../wire/records/spaces';
import { namesOf, saveSpaceInfo, type SpaceFields } from './saveSpaceInfo';
import { SpaceLogo } from './SpaceLogo';

/** In every language. */
const NO_INSTITUTE = '소속된 기관이 없습니다';

interface Props {
  bar: ReactElement;
  record: SpaceDetailDto;
  isAdmin: boolean;
  /** What is still loading may not know of it. */
  onSaved: () => Promise<void>;
}

const forms = createForms<SpaceFields>();

export function SpaceInfoForm({ bar, record, isAdmin, onSaved }: Props) {
  // Until the profile is there, and when it can't be had, the space itself says whose it is.
  const { name: instituteName } = useMemberProfile() ?? { name: record.instituteName };
  const kept: SpaceFields = namesOf(record);
  const { fields, edit, save, isBusy } = useForm(kept, forms(`space ${record.id}`));
  const send = async (...texts: [SpaceFields, readonly SpaceFields[]]) => {
    const { isSaved, isLogoLost } = await saveSpaceInfo(record, ...texts);
    if (isSaved) void onSaved();
    // What the service doesn't have must not look as if it had it.
    else if (isLogoLost) edit({ logo: undefined });
    return isSaved;
  };
  const names = isAdmin ? { required: true } : fixed;
  return (
    <FormPage
      bar={bar}
      footer={
        isAdmin && (
          <FormButton
            text="button_text_save_space_info"
            isReady={fields.name !== '' && fields.representative !== ''}
            isBusy={isBusy}
            onPress={() => save(send)}
          />
        )
      }
    >
      <View style={styles.fields}>
        <SpaceLogo
          source={fields.logo?.url ?? record.logoUrl}
          onPicked={isAdmin ? (logo) => edit({ logo }) : undefined}
        />
        <TitledInput
          title={t('title_text_space_name')}
          defaultValue={fields.name}
          {...names}
          maxCharacter={PolicyValue.SPACE_NAME_MAX_LENGTH}
          onChangeText={(name) => edit({ name })}
        />
        <TitledInput
          title={t('title_text_owner_name')}
          defaultValue={fields.representative}
          {...names}
          maxCharacter={PolicyValue.SPACE_OWNER_NAME_MAX_LENGTH}
          onChangeText={(representative) => edit({ representative })}
        />
        <TitledInput title={t('title_text_arriliated_org')} defaultValue={instituteName || NO_INSTITUTE} {...fixed} />
      </View>
    </FormPage>
  );
}

const styles = StyleSheet.create({
  fields: { gap: 16 },
  fixed: { backgroundColor: '#f2f3f7' },
});

/** Whoever may only look reads all of it: nothing can be moved into sight. */
const fixed = { editable: false, multiline: true, style: styles.fixed };
