import { memo } from 'react';

import { CImage } from '../../../../components/LightDesign';
import { picture } from '../../../../pictures';
import { QuizQuestionType } from '../../../../wire/contents';
import type { QuizQuestionDto } from '../../../../wire/records/quizzes';
import { QuestionItem } from '../question/QuestionItem';

const marks = {
  radio: ['IC_SELECTORS_RADIOBUTTON_INACTIVE', 'IC_SELECTORS_RADIOBUTTON_ACTIVE'],
  checkbox: ['IC_SELECTORS_CHECKER_INACTIVE', 'IC_SELECTORS_CHECKER_ACTIVE'],
} as const;

interface Props {
  question: QuizQuestionDto;
  /** How many questions there are. */
  count: number;
  chosen?: readonly number[];
  onChoose: (question: QuizQuestionDto, optionId: number) => void;
}

/** A question to be answered. */
export const AskedQuestion = memo(function AskedQuestion({ question, count, chosen = [], onChoose }: Props) {
  const kind = question.type === QuizQuestionType.SingleSelect ? 'radio' : 'checkbox';
  return (
    <QuestionItem
      question={question}
      title={`${question.order + 1}/${count}`}
      lookOf={(optionId) => {
        const isOn = chosen.includes(optionId);
        const mark = <CImage src={picture(marks[kind][isOn ? 1 : 0])} padding={{ left: 13, right: 13 }} />;
        return { choice: { kind, isOn }, onPress: () => onChoose(question, optionId), mark };
      }}
    />
  );
});
