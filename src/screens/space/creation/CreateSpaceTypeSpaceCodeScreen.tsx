import { StyleSheet } from 'react-native';

import { ApiModule } from '../../../api';
import { BodyL, FetchImage, TitleM } from '../../../components/QuorvelDesign';
import { logoOrDefault } from '../../../components/shared/spaces/logoOrDefault';
import { t } from '../../../i18n';
import { beginNavigation } from '../../../services/navigation/beginNavigation';
import { navigate } from '../../../services/navigation/QuorvelNavigationModule';
import type { NewSpace, RouteProps } from '../../../services/navigation/routes';
import { orTell } from '../../../services/overlays/tell';
import { getNameFromTranslation } from '../../../services/text/names';
import { Permission } from '../../../wire/spaces';
import { CodeHint, CodePage } from './CodePage';

/** The code is kept for the next space, and the organisation says with what its spaces start. */
async function openEditor(entryCode: string) {
  const isStillWanted = beginNavigation();
  const { id, premiumCode, baseRoles, baseCategories } = (
    await ApiModule.Institute.GET_institute_preset_code(entryCode)
  ).data;
  const newSpace: NewSpace = {
    isPremium: true,
    instituteId: id,
    entryCode,
    baseAdminRoles: baseRoles.filter(({ permission }) => permission === Permission.Admin),
    baseParticipantRoles: baseRoles.filter(({ permission }) => permission !== Permission.Admin),
    baseCategories: baseCategories.map(({ translations }) => ({ translations })),
  };
  await ApiModule.Space.POST_premium_history({ instituteId: id, code: premiumCode });
  if (isStillWanted()) navigate('CreateSpaceEditorScreen', newSpace);
}

const submit = (code: string) => orTell(openEditor(code), { refused: 'openClass_error_invalidCode' }, 'warning');

/** A premium organisation lets people create spaces with its code. */
export const CreateSpaceTypeSpaceCodeScreen = () => (
  <CodePage
    title="navigationBar_title_create_premium_space"
    label="title_text_create_space_org_code"
    button="button_text_create_premium_space"
    onSubmit={submit}
  >
    <CodeHint text="body_text_write_org_code" />
  </CodePage>
);

/** The organisation has changed the code that was saved. */
export const CreateSpaceTypeNewPremiumCodeScreen = ({ route }: RouteProps<'CreateSpaceTypeNewPremiumCodeScreen'>) => {
  const { logoUrl, translations } = route.params.premiumHistory;
  return (
    <CodePage
      title="navigationBar_title_reset_space_creation_code"
      label="title_text_create_space_org_code"
      button="dialog_button_1_change_space_creation_code"
      onSubmit={submit}
    >
      <FetchImage source={logoOrDefault(logoUrl)} style={styles.logo} />
      <TitleM textAlign="center" margin={{ top: 16 }}>
        {getNameFromTranslation(translations)}
      </TitleM>
      <BodyL textAlign="center" color="neutral-40" margin={{ top: 8 }}>
        {t('body_text_write_org_code')}
      </BodyL>
    </CodePage>
  );
};

const styles = StyleSheet.create({ logo: { width: 56, height: 56, borderRadius: 24 } });
