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
import { QuestionItem } from '../question/QuestionItem';
import { outcomeOf, type SubmittedAnswer } from './outcomeOf';

const colors: Partial<Record<ReturnType<typeof outcomeOf>, { ground: HexColor; ink: HexColor }>> = {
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
      lookOf={(optionId) => {
        const outcome = outcomeOf(optionId, answer);
        return { ...colors[outcome], mark: <Mark of={outcome} /> };
      }}
    />
  );
});

function Mark({ of }: { of: ReturnType<typeof outcomeOf> }) {
  if (of === 'plain') return null;
  if (of === 'missed')
    return (
      <View style={styles.mark}>
        <CaptionText1 color="secondary" bold="semi-bold" textAlign="right">
          {t('Word_Correct_Answer')}
        </CaptionText1>
      </View>
    );
  const isRight = of === 'right';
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
  mark: { maxWidth: '42%', paddingRight: 12 },
});
