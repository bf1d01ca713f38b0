import { StyleSheet, Text, View } from 'react-native';

import { colorStyles, textStyles } from '../../../../components/FlatStyles';
import { t } from '../../../../i18n';
import { SurveyManager } from '../../../../services/SurveyManager';
import type { SurveyNewAnswerResultResponseDto, SurveyNewResponseDto } from '../../../../wire/records/surveys';
import { writeMoment } from '../parts/writeMoment';

interface Props {
  survey: SurveyNewResponseDto;
  answers?: SurveyNewAnswerResultResponseDto;
}

/** When one's answers went in, or that it is too late for them. */
export function SubmissionBanner({ survey, answers }: Props) {
  const { hasAnswer, closedAt } = survey;
  const isClosed = SurveyManager.isClosedSurvey(survey);
  const moment = isClosed ? closedAt : (answers?.submitTime ?? answers?.answers[0]?.createdAt);
  if ((!hasAnswer && !isClosed) || !moment) return null;
  const closed = hasAnswer ? 'F010_020_text_closeSurvey_submit' : 'F010_020_text_closeSurvey_notSubmit';
  return (
    <View style={styles.strip}>
      <Text style={[textStyles.b_16, styles.text]}>
        {t(isClosed ? closed : 'F010_020_text_submitDate', { date: writeMoment(moment) })}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  strip: {
    minHeight: 80,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 16,
    paddingVertical: 8,
    backgroundColor: colorStyles.violet_5D6EC9,
  },
  text: { textAlign: 'center', color: colorStyles.white },
});
