import { useState, type ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';

import { TitledInput } from '../../../../components/shared/forms/TitledInput';
import { FormButton } from '../../../../components/shared/pages/FormButton';
import { FormPage } from '../../../../components/shared/pages/FormPage';
import { t } from '../../../../i18n';
import type { PickedFile } from '../../../../services/files/PickedFile';
import { useMemberProfile } from '../../../../services/institutes/instituteProfiles';
import { useOneAtATime } from '../../../../services/loading/useOneAtATime';
import { useUnsent } from '../../../../services/unsent';
import { useFields } from '../../../../services/useFields';
import { createRefused } from '../../../../services/writing/useGivenBack';
import { PolicyValue } from '../../../../wire/limits';
import type { SpaceDetailDto } from '../../../../wire/records/spaces';
import { namesOf, saveSpaceInfo } from './saveSpaceInfo';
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

const refusedNames = createRefused<Partial<ReturnType<typeof namesOf>>>();

export function SpaceInfoForm({ bar, record, isAdmin, onSaved }: Props) {
  const instituteName = useMemberProfile()?.name;
  const {
    fields: names,
    isChanged,
    edit,
    settle,
    giveBack,
  } = useFields(namesOf(record), refusedNames(`space ${record.id}`));
  const [logo, setLogo] = useState<PickedFile>();
  const { run, isBusy } = useOneAtATime();
  useUnsent((logo !== undefined || isChanged) && !isBusy);

  const save = async () => {
    const { isSaved, isLogoLost } = await saveSpaceInfo(record, names, logo);
    if (isSaved) {
      settle();
      void onSaved();
    } else giveBack();
    // What the service doesn't have must not look as if it had it. Meanwhile another one may have been picked.
    if (isSaved || isLogoLost) setLogo((picked) => (picked === logo ? undefined : picked));
  };
  return (
    <FormPage
      bar={bar}
      footer={
        isAdmin && (
          <FormButton
            text="button_text_save_space_info"
            isReady={names.name !== '' && names.representative !== ''}
            isBusy={isBusy}
            onPress={() => void run(save)}
          />
        )
      }
    >
      <View style={styles.fields}>
        <SpaceLogo source={logo?.url ?? record.logoUrl} onPicked={isAdmin ? setLogo : undefined} />
        <TitledInput
          title={t('title_text_space_name')}
          defaultValue={names.name}
          required={isAdmin}
          editable={isAdmin}
          maxCharacter={PolicyValue.SPACE_NAME_MAX_LENGTH}
          onChangeText={(name) => edit({ name })}
        />
        <TitledInput
          title={t('title_text_owner_name')}
          defaultValue={names.representative}
          required={isAdmin}
          editable={isAdmin}
          maxCharacter={PolicyValue.SPACE_OWNER_NAME_MAX_LENGTH}
          onChangeText={(representative) => edit({ representative })}
        />
        <TitledInput
          title={t('title_text_arriliated_org')}
          defaultValue={instituteName || NO_INSTITUTE}
          editable={false}
          style={styles.fixed}
        />
      </View>
    </FormPage>
  );
}

const styles = StyleSheet.create({
  fields: { gap: 16 },
  fixed: { backgroundColor: '#f2f3f7' },
});
