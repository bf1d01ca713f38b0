import { memo } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { LinkedText } from '../../../../components/core/LinkedText';
import { colorStyles, textStyles } from '../../../../components/FlatStyles';
import { t, type TextKey } from '../../../../i18n';
import type { SurveyNewQuestionResponseDto } from '../../../../wire/records/surveys';
import { SurveyAnswerType } from '../../../../wire/spaces';
import { AttachmentList } from '../parts/AttachmentList';
import { Choices } from './Choices';
import { canShow, type Entry } from './entries';
import { TextAnswer } from './TextAnswer';

export interface QuestionProps {
  question: SurveyNewQuestionResponseDto;
  entry?: Entry;
  /** Whoever reads can't write. */
  isEditable: boolean;
  /** The answers are somebody else's. */
  isAdmin: boolean;
  /** Stands for an answer that was not written. */
  skipped: TextKey;
  onWrite: (question: SurveyNewQuestionResponseDto, text: string) => void;
  onChoose: (question: SurveyNewQuestionResponseDto, choice: number) => void;
}

const labels: Record<SurveyAnswerType, TextKey> = {
  [SurveyAnswerType.Text]: 'F010_020_text_answer',
  [SurveyAnswerType.Select]: 'F010_020_text_selectAnswer_single',
  [SurveyAnswerType.MultiSelect]: 'F010_020_text_selectAnswer_multiple',
};

function headingOf({ isEditable, isAdmin, question }: QuestionProps): TextKey {
  if (!isEditable) return isAdmin ? 'F010_020_text_question_header_answer' : 'F010_020_text_question_header_myAnswer';
  return question.answerType === SurveyAnswerType.Text
    ? 'F010_020_text_question_header_writeAnswer'
    : 'F010_020_placeholder_select';
}

/** A question with its answer. Only the one that is being answered draws again. */
export const SurveyQuestion = memo(function SurveyQuestion({ number, ...props }: QuestionProps & { number: number }) {
  const { question } = props;
  const { answerType, required, title, attachments } = question;
  if (!canShow(question)) return null;
  return (
    <View style={styles.block}>
      <View style={styles.strip}>
        <Text style={[textStyles.b_14, styles.label]}>{t(labels[answerType], { index: number })}</Text>
      </View>
      <View style={styles.content}>
        <Text style={textStyles.b_15}>
          <Text style={{ color: required ? colorStyles.red_FF5A5A : colorStyles.blue_2F80ED }}>
            {t(required ? 'F010_020_text_required' : 'F010_020_text_optional')}
          </Text>
          <LinkedText theme="light">{` ${title}`}</LinkedText>
        </Text>
        <AttachmentList attachments={attachments} />
        <Text style={[textStyles.r_14, styles.heading]}>{t(headingOf(props))}</Text>
        {answerType === SurveyAnswerType.Text ? <TextAnswer {...props} /> : <Choices {...props} />}
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  block: { marginBottom: 20, backgroundColor: colorStyles.white },
  strip: { minHeight: 36, justifyContent: 'center', paddingHorizontal: 20, backgroundColor: colorStyles.gray_6D6D6D },
  label: { color: colorStyles.white },
  content: { paddingHorizontal: 20, paddingTop: 12, paddingBottom: 24 },
  heading: { marginTop: 16, color: colorStyles.gray_606060 },
});
