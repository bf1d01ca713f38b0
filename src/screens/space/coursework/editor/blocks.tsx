import { ring } from '../../../../components/core/sides';
import { CaptionText1, TextInputE } from '../../../../components/LightDesign';
import { TextInputA } from '../../../../components/QuorvelDesign';
import { ThumbnailFromUrl } from '../../../../components/shared/attachments/ThumbnailFromUrl';
import { t } from '../../../../i18n';
import { navigate } from '../../../../services/navigation/QuorvelNavigationModule';
import { RootViewManager } from '../../../../services/overlays/RootViewManager';
import { withoutWords } from '../../../../services/text/addresses';
import { StateAtoms, useAtomValue } from '../../../../state';
import { LectureType } from '../../../../wire/contents';
import { PolicyValue } from '../../../../wire/limits';
import { SelectSectionActionSheet } from '../SelectSectionActionSheet';
import { DescriptionField } from './DescriptionField';
import type { Editing } from './draft';
import { MeetingFields } from './MeetingFields';
import { CheckRow, Heading, Label, SubHeading, Value, Values } from './parts';
import { ScheduleFields } from './ScheduleFields';

interface Props extends Editing {
  kind: LectureType;
}

export function Topic({ kind, draft, edit, creator }: Props & { creator: string | undefined }) {
  const writeDescription = () =>
    navigate('TypeDescriptionFullScreenModal', {
      description: draft.description,
      setDescription: (description) => edit({ description }),
      contentType: kind,
    });
  return (
    <>
      <Heading>{t('Word_Topic')}</Heading>
      <Label isMandatory>{t('Word_Title')}</Label>
      <TextInputE
        required
        defaultValue={draft.title}
        maxCharacter={PolicyValue.CONTENT_TITLE_MAX_LENGTH}
        placeholder={t('F030_010_text_add_title')}
        onChangeText={(title) => edit({ title })}
        margin={ring}
        additionalElement={
          <CaptionText1>
            {[
              { value: `${t('Word_Creator')} `, color: '#6e7a9f' },
              { value: creator, color: '#131417', bold: 'semi-bold' },
            ]}
          </CaptionText1>
        }
      />
      {kind !== LectureType.ZoomExternal && (
        <>
          <Label>{t('Word_Description')}</Label>
          <DescriptionField description={draft.description} onPress={writeDescription} />
        </>
      )}
    </>
  );
}

export const Link = ({ draft, edit, isFixed }: Omit<Props, 'kind'> & { isFixed: boolean }) => (
  <>
    <Heading>{t('Word_URL')}</Heading>
    <Label isMandatory>{t('word_embed_link')}</Label>
    <TextInputA
      required
      editable={!isFixed}
      defaultValue={draft.link}
      keyboardType="url"
      autoCapitalize="none"
      autoCorrect={false}
      placeholder={t('F030_010_text_write_url')}
      onChangeText={(link) => edit({ link })}
      margin={ring}
    />
    <ThumbnailFromUrl
      attribute={{ isEditing: true, margin: { top: 12, bottom: 16 } }}
      dataSource={{ url: withoutWords(draft.link) }}
    />
  </>
);

interface SettingsProps extends Props {
  isNew: boolean;
  isLicensed: boolean;
}

export function Settings({ kind, draft, edit, isNew, isLicensed }: SettingsProps) {
  const { sections } = useAtomValue(StateAtoms.SpacesAtom.sections);
  const section = sections?.find(({ id }) => id === draft.sectionId);
  const isMeeting = kind === LectureType.ZoomExternal;
  const showMoveSectionActionSheet = () =>
    RootViewManager.showRootView(
      <SelectSectionActionSheet
        title="F010_040_text_select_section"
        defaultSelectedId={draft.sectionId}
        onPress={({ id }) => edit({ sectionId: id })}
      />,
    );
  return (
    <>
      <Heading>{t('Word_Settings')}</Heading>
      <SubHeading>{t('F010_040_text_select_section')}</SubHeading>
      <Values>
        <Value name={t('Word_Section')} value={section?.title ?? ' '} onPress={showMoveSectionActionSheet} />
      </Values>
      {isMeeting && <MeetingFields draft={draft} edit={edit} isFixed={!isNew} isLicensed={isLicensed} />}
      <SubHeading>
        {t(isMeeting ? 'F030_010_text_set_start_end_time' : 'subTitle_text_set_participation_period')}
      </SubHeading>
      <ScheduleFields draft={draft} edit={edit} isMeeting={isMeeting} />
      <SubHeading>{t('Word_Notifications')}</SubHeading>
      <CheckRow
        isOn={draft.isNotified}
        title={t('F030_010_text_set_notification')}
        subTitle={t('F030_010_text_set_notification_sub')}
        onPress={() => edit({ isNotified: !draft.isNotified })}
      />
    </>
  );
}
