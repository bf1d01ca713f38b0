import { StyleSheet, View } from 'react-native';

import type { Choice } from '../../../../components/core/choice';
import { CaptionText1, ContainerColors, ListItemA } from '../../../../components/LightDesign';
import { OnboardingTooltip } from '../../../../components/shared/hints/OnboardingTooltip';
import { t, type TextKey } from '../../../../i18n';
import { AutoRecordingType } from '../../../../wire/contents';
import type { Draft, Editing } from './draft';
import { SubHeading } from './parts';

interface Props extends Editing {
  /** What was set when the meeting was created stays. */
  isFixed: boolean;
  /** Only a paid account records with the meeting service. */
  isLicensed: boolean;
}

/** How a meeting is held, and whether it is recorded. */
export function MeetingFields({ draft, edit, isFixed, isLicensed }: Props) {
  const { waitingRoom = false, muteUponEntry = false } = draft;
  const isRecorded = draft.autoRecording === AutoRecordingType.cloud;
  const row = (title: TextKey, choice: Choice, chosen: Partial<Draft>, isDisabled = isFixed, subTitle?: TextKey) => (
    <ListItemA
      title={t(title)}
      subTitle={subTitle && t(subTitle)}
      size="small"
      state={isDisabled ? 'disabled' : choice.isOn ? 'selected' : 'normal'}
      textColor={isDisabled ? 'secondary' : undefined}
      choice={choice}
      onPress={() => edit(chosen)}
    />
  );
  return (
    <>
      <SubHeading>{t('Word_Zoom_Settings')}</SubHeading>
      <View style={styles.note}>
        <CaptionText1 bold="semi-bold" color="#6e7a9f">
          {t('F030_010_nudge_zoom_settings')}
        </CaptionText1>
      </View>
      {row('F030_010_text_waiting_room_sub', { kind: 'checkbox', isOn: waitingRoom }, { waitingRoom: !waitingRoom })}
      {row('F030_010_text_mute_entry', { kind: 'checkbox', isOn: muteUponEntry }, { muteUponEntry: !muteUponEntry })}

      <SubHeading>{t('Word_Zoom_Recoding_Settings')}</SubHeading>
      {row(
        'F030_010_text_do_not_save',
        { kind: 'radio', isOn: !isRecorded },
        { autoRecording: AutoRecordingType.none },
      )}
      {row(
        'F030_010_text_auto_save',
        { kind: 'radio', isOn: isRecorded },
        { autoRecording: AutoRecordingType.cloud },
        isFixed || !isLicensed,
        'F030_010_text_auto_save_sub',
      )}
      <OnboardingTooltip
        storageKey="ON_BOARDING_TOOLTIP_ZOOM_RECORDING_2223121232121222221200223"
        title={[
          { value: '✨NEW! ', color: '#f9e428' },
          { value: t('F030_010_on_boarding_tooltip_title'), color: 'white' },
        ]}
        contents={[{ value: t('F030_010_on_boarding_tooltip_content'), color: 'white' }]}
        containerPosition={[{ arrowPosition: 'top', left: 20 }]}
      />
    </>
  );
}

const styles = StyleSheet.create({
  note: { marginBottom: 8, padding: 12, borderRadius: 8, backgroundColor: ContainerColors.f2f3f7 },
});
