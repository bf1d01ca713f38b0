import { StyleSheet, Text, useWindowDimensions, View } from 'react-native';

import { colorStyles, textStyles } from '../../../../components/FlatStyles';
import { CImage } from '../../../../components/QuorvelDesign';
import { t } from '../../../../i18n';
import { picture, type PictureName } from '../../../../pictures';
import { participationRate } from './participationRate';

/** How many of those who were asked have answered. */
export function Participation({ participants, submitted }: { participants: number; submitted: number }) {
  /** The scale is as long as the bar that it measures. */
  const length = useWindowDimensions().width - 32;
  const participationShare = `${participationRate(participants, submitted)}%` as const;
  return (
    <View style={styles.block}>
      <Text style={textStyles.b_16}>
        {t('F010_020_text_participation_rate', {
          answerNumber: submitted,
          totalNumber: participants,
          participationRate: participationShare,
        })}
      </Text>
      <View style={styles.track}>
        <View style={[styles.bar, { width: participationShare }]} />
      </View>
      <CImage
        src={picture('IMG_VISUAL_PROGRESS_SURVEY_ANSWER_292x31')}
        size={{ width: length, height: (length * 31) / 292 }}
      />
    </View>
  );
}

const notes = {
  nobody: ['IMG_VISUAL_EMPTY_SURVEY_ANSWER_112x84', 'F010_020_emptyView_participant_placeholder'],
  secret: ['IMG_VISUAL_NOT_PERMISSION_SURVEY_64x84', 'F010_020_noPermission_participant_placeholder'],
} as const satisfies Record<string, [PictureName, string]>;

/** Why there are no answers to see. */
export function NoAnswers({ reason }: { reason: keyof typeof notes }) {
  const [drawing, text] = notes[reason];
  return (
    <View style={styles.note}>
      <CImage src={picture(drawing)} size={{ width: 84, height: 64 }} resize="contain" />
      <Text style={[textStyles.b_16, styles.pale]}>{t(text)}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  block: {
    marginBottom: 16,
    paddingHorizontal: 16,
    paddingVertical: 12,
    backgroundColor: colorStyles.white,
  },
  track: {
    height: 24,
    marginTop: 12,
    marginBottom: 4,
    borderRadius: 4,
    overflow: 'hidden',
    backgroundColor: colorStyles.gray_F8F8F8,
  },
  bar: { height: 24, borderRadius: 4, backgroundColor: colorStyles.violet_5D6EC9 },
  note: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 16,
    minHeight: 112,
    backgroundColor: colorStyles.white,
  },
  pale: { flexShrink: 1, color: colorStyles.gray_C7C7C7 },
});
