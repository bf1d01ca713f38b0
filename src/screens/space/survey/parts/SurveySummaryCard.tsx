import { memo } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { LinkedText } from '../../../../components/core/LinkedText';
import { colorStyles, textStyles } from '../../../../components/FlatStyles';
import { ProfileImage } from '../../../../components/QuorvelDesign';
import { t } from '../../../../i18n';
import type { Bitmap } from '../../../../pictures';
import { useNow } from '../../../../services/now';
import { SurveyManager } from '../../../../services/SurveyManager';
import { TimeManager } from '../../../../services/TimeManager';
import type { SurveyNewResponseDto } from '../../../../wire/records/surveys';
import { AttachmentList } from './AttachmentList';

interface Props {
  survey: SurveyNewResponseDto;
  /** Of the person whose answers stand below. */
  respondentPicture?: Bitmap | string | null;
}

/** What a survey is about, above its questions or its answers. No letter of these draws it anew. */
export const SurveySummaryCard = memo(function SurveySummaryCard({ survey, respondentPicture }: Props) {
  return (
    <View style={styles.card}>
      <View style={styles.head}>
        {respondentPicture ? (
          <ProfileImage profilePath={respondentPicture} isAnonymous={survey.isAnonymous} radius={16} />
        ) : null}
        <Text style={[textStyles.b_14, styles.kind]}>
          {`* ${t(survey.isAnonymous ? 'F010_020_text_anonymous' : 'F010_020_text_realName')}`}
        </Text>
      </View>
      <Text accessibilityRole="header" style={[textStyles.b_16, styles.text]}>
        {survey.title}
      </Text>
      {survey.content ? (
        <Text style={[textStyles.r_15, styles.text]}>
          <LinkedText theme="light">{survey.content}</LinkedText>
        </Text>
      ) : null}
      <AttachmentList attachments={survey.attachments} />
      <View style={styles.foot}>
        <Text style={[textStyles.r_11, styles.pale]}>
          {`${TimeManager.getPostDate(survey.updatedAt, useNow())} ∙ ${nameOf(survey)}`}
        </Text>
      </View>
    </View>
  );
});

/** Who made the survey: only the answers are anonymous. */
export const nameOf = (survey: SurveyNewResponseDto) =>
  survey.author?.isInactiveUser ? t('Word_Inactive_Account') : (SurveyManager.getAuthorName(survey) ?? '');

const styles = StyleSheet.create({
  card: { marginBottom: 16, paddingHorizontal: 20, paddingTop: 16, backgroundColor: colorStyles.white },
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingBottom: 8,
    borderBottomWidth: 1,
    borderColor: colorStyles.gray_F0F0F0,
  },
  kind: { flexShrink: 1, color: colorStyles.violet_5D6EC9 },
  text: { marginTop: 6 },
  foot: {
    minHeight: 36,
    justifyContent: 'center',
    marginTop: 16,
    marginHorizontal: -20,
    paddingHorizontal: 20,
    paddingVertical: 8,
    borderTopWidth: 1,
    borderColor: colorStyles.gray_F0F0F0,
  },
  pale: { color: colorStyles.gray_9B9B9B },
});
