import { Menu, TextInputTitle } from '../../../../components/QuorvelDesign';
import { TitledInput } from '../../../../components/shared/forms/TitledInput';
import { t, type TextKey } from '../../../../i18n';
import { ask } from '../../../../services/overlays/ask';
import { PolicyValue } from '../../../../wire/limits';
import { InstituteType } from '../../../../wire/organisations';
import type { Edit, SpaceDraft } from './draft';
import { Choice, Nudge, Section, Subtitle } from './parts';

const instituteTypes: [TextKey, InstituteType][] = [
  ['elementary', InstituteType.ElementarySchool],
  ['mid', InstituteType.MiddleSchool],
  ['high', InstituteType.HighSchool],
  ['university', InstituteType.University],
  ['type_private_edu', InstituteType.Academy],
  ['type_company', InstituteType.Company],
  ['type_institute', InstituteType.Institution],
  ['word_personal', InstituteType.Personal],
  ['other', InstituteType.Other],
];

export interface SectionProps {
  draft: SpaceDraft;
  edit: (edit: Edit) => void;
}

export const SpaceSection = ({ draft, edit, isPremium }: SectionProps & { isPremium: boolean }) => (
  <Section number={1} title="Word_Space">
    {!isPremium && (
      <>
        <TextInputTitle title={t('subTitle_text_where_do_you_use_space')} isRequired />
        <Choice
          label={t('subTitle_text_where_do_you_use_space')}
          options={instituteTypes.map(([name, instituteType]) => ({
            name: t(name),
            isChosen: draft.instituteType === instituteType,
            choose: () => edit({ instituteType }),
          }))}
        />
      </>
    )}
    <Subtitle text="subTitle_text_what_kind_of_space" />
    <TitledInput
      title={t('course_name')}
      placeholder={t('textInput_placeholder_write_space_name')}
      defaultValue={draft.name}
      required
      maxCharacter={PolicyValue.SPACE_NAME_MAX_LENGTH}
      onChangeText={(name) => edit({ name })}
    />
    <TitledInput
      title={t('title_text_owner_name')}
      placeholder={t('textInput_placeholder_write_space_representative')}
      required
      maxCharacter={PolicyValue.SPACE_OWNER_NAME_MAX_LENGTH}
      defaultValue={draft.representative}
      onChangeText={(representative) => edit({ representative })}
    />
    {isPremium && <Cocreation draft={draft} edit={edit} />}
  </Section>
);

function Cocreation({ draft: { isCocreateActive }, edit }: SectionProps) {
  const showTurnOnCocreateDialog = async () => {
    const isWanted = await ask({
      title: 'dialog_title_allow_content_permission',
      text: 'dialog_content_allow_content_permission',
      action: 'Word_Confirm',
    });
    if (isWanted) edit({ isCocreateActive: true });
  };
  return (
    <>
      <Subtitle text="subTitle_text_allow_participant_upload" />
      <Nudge text="nudge_allow_participant_content_upload" />
      <Menu
        title={{ value: t('menu_title_allow_participant_content_upload') }}
        subTitle={{ value: t('menu_subTitle_allow_participant_content_upload') }}
        choice={{ kind: 'checkbox', isOn: isCocreateActive }}
        onPress={() => (isCocreateActive ? edit({ isCocreateActive: false }) : void showTurnOnCocreateDialog())}
      />
    </>
  );
}
