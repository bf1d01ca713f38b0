import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import type { HexColor } from '../../../../components/core/colors';
import {
  BadgeA,
  BadgeColors,
  BrandColors,
  CaptionText1,
  CategoryColors,
  CImage,
} from '../../../../components/LightDesign';
import { t } from '../../../../i18n';
import { picture } from '../../../../pictures';
import type { QuizQuestionDto } from '../../../../wire/records/quizzes';
import { OptionRow, OptionText } from '../question/OptionRow';
import { QuestionItem } from '../question/QuestionItem';
import { lookOf, type SubmittedAnswer } from './optionLook';

const colors: Partial<Record<ReturnType<typeof lookOf>, { ground: HexColor; ink: HexColor }>> = {
  right: { ground: BadgeColors.green, ink: CategoryColors.green[500] },
  wrong: { ground: BadgeColors.red, ink: BrandColors.light },
};

interface Props {
  question: QuizQuestionDto;
  answer: SubmittedAnswer | undefined;
}

/** A question with what a member has chosen and what would have been right. */
export const AnsweredQuestion = memo(function AnsweredQuestion({ question, answer }: Props) {
  const isCorrect = answer?.isCorrect ?? false;
  return (
    <QuestionItem
      question={question}
      title={`Question ${question.order + 1}`}
      badge={
        <BadgeA type={isCorrect ? 'CORRECT' : 'INCORRECT'} text={t(isCorrect ? 'Word_Correct' : 'Word_Incorrect')} />
      }
      renderOption={(option, index) => {
        const look = lookOf(option.id, answer);
        return (
          <OptionRow number={index + 1} {...colors[look]}>
            <OptionText option={option} number={index + 1} />
            <Mark look={look} />
          </OptionRow>
        );
      }}
    />
  );
});

function Mark({ look }: { look: ReturnType<typeof lookOf> }) {
  if (look === 'plain') return null;
  if (look === 'missed')
    return (
      <View style={styles.mark}>
        <CaptionText1 color="secondary" bold="semi-bold" textAlign="right">
          {t('Word_Correct_Answer')}
        </CaptionText1>
      </View>
    );
  const isRight = look === 'right';
  return (
    <View
      accessible
      accessibilityRole="image"
      accessibilityLabel={t(isRight ? 'Word_Correct' : 'Word_Incorrect')}
      style={styles.mark}
    >
      <CImage src={picture(isRight ? 'IC_STATE_SUCCESS_ACTIVE' : 'IC_STATE_REMOVE_RED')} />
    </View>
  );
}

const styles = StyleSheet.create({
  /** On a small phone its words take two lines, and leave room for the option. */
  mark: { justifyContent: 'center', maxWidth: '35%', paddingRight: 12 },
});
