import { StyleSheet, View } from 'react-native';

import { BodyText3, ButtonA, CImage, HeadingText6 } from '../../../../components/LightDesign';
import { t, type TextKey } from '../../../../i18n';
import { picture, type DrawingName } from '../../../../pictures';
import { navigate } from '../../../../services/navigation/QuorvelNavigationModule';
import { ViewProgressStatus } from '../../../../wire/contents';

type Reason = ViewProgressStatus | 'search';

const words: Record<Reason, [DrawingName, TextKey, TextKey]> = {
  search: [
    'ILLUSTRATIONS_BLANK_EMOJI_SWEATING_GRAY',
    'F050_040_blank_title_search',
    'F050_040_blank_description_search',
  ],
  [ViewProgressStatus.All]: [
    'ILLUSTRATIONS_BLANK_DASHBOARD',
    'F040_010_modal_information_all_blank_title',
    'F040_010_modal_information_all_blank_description',
  ],
  [ViewProgressStatus.NotFinished]: [
    'ILLUSTRATIONS_BLANK_GRINNING_WITH_HEART_EYES',
    'F050_040_blank_title_incomplete',
    'F050_040_blank_description_incomplete',
  ],
  [ViewProgressStatus.Finished]: [
    'ILLUSTRATIONS_BLANK_DOWNCAST_WITH_SWEAT',
    'F050_040_blank_title_complete',
    'F050_040_blank_description_complete',
  ],
};

interface Props {
  reason: Reason;
  /** Closes what this stands in; missing for those who may invite nobody. */
  invite?: () => void;
}

/** Why there are no members to show. */
export function NobodyHere({ reason, invite }: Props) {
  const [drawing, title, text] = words[reason];
  const goInvite = () => {
    invite?.();
    navigate('SpaceSettingsMemberInviteScreen');
  };
  return (
    <View style={styles.blank}>
      <CImage src={picture(drawing)} size={{ width: 120, height: 120 }} />
      <HeadingText6 bold="semi-bold" textAlign="center">
        {t(title)}
      </HeadingText6>
      <BodyText3 color="secondary" textAlign="center">
        {t(text)}
      </BodyText3>
      {reason === ViewProgressStatus.All && invite && (
        <ButtonA size="medium" text={t('Word_Invite_Participants')} onPress={goInvite} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ blank: { alignItems: 'center', gap: 12, padding: 32 } });
