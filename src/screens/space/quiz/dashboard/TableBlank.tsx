import { StyleSheet, View } from 'react-native';

import { ButtonA, CImage, HeadingText6, SubtitleText1 } from '../../../../components/LightDesign';
import { t, type TextKey } from '../../../../i18n';
import { picture, type DrawingName } from '../../../../pictures';
import { navigate } from '../../../../services/navigation/QuorvelNavigationModule';
import type { Tab } from './useMemberTable';

type Reason = 'notFound' | Tab;

const words = {
  notFound: ['ILLUSTRATIONS_SAD_MEDIUM_INACTIVE', 'F050_040_blank_title_search', 'F050_040_blank_description_search'],
  all: [
    'ILLUSTRATIONS_BLANK_DASHBOARD',
    'F040_010_modal_information_all_blank_title',
    'F040_010_modal_information_all_blank_description',
  ],
  complete: [
    'ILLUSTRATIONS_BLANK_DOWNCAST_WITH_SWEAT',
    'F050_040_blank_title_complete',
    'F050_040_blank_description_complete',
  ],
  incomplete: [
    'ILLUSTRATIONS_BLANK_GRINNING_WITH_HEART_EYES',
    'F050_040_blank_title_incomplete',
    'F050_040_blank_description_incomplete',
  ],
} as const satisfies Record<Reason, [DrawingName, TextKey, TextKey]>;

/** Why there are no rows. Where there is nobody at all, people can be invited. */
export function TableBlank({ reason }: { reason: Reason }) {
  const [drawing, title, text] = words[reason];
  return (
    <View style={styles.blank}>
      <CImage src={picture(drawing)} size={{ width: 120, height: 120 }} />
      <HeadingText6 color="primary" bold="semi-bold" textAlign="center" margin={{ top: 8, bottom: 12 }}>
        {t(title)}
      </HeadingText6>
      <SubtitleText1 color="secondary" textAlign="center">
        {t(text)}
      </SubtitleText1>
      {reason === 'all' && (
        <View style={styles.button}>
          <ButtonA
            size="medium"
            text={{ value: t('Word_Invite_Participants'), bold: 'bold' }}
            textColor="white"
            onPress={() => navigate('SpaceSettingsMemberInviteScreen')}
          />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  blank: { alignItems: 'center', minHeight: 580, paddingTop: 24, paddingHorizontal: 24 },
  button: { width: 270, marginTop: 24 },
});
