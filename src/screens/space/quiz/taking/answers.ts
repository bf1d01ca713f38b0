import { toggle } from '../../../../services/toggle';
import { QuizQuestionType } from '../../../../wire/contents';
import type { QuizAnswerCreateDto } from '../../../../wire/records/quizBodies';
import type { QuizQuestionDto } from '../../../../wire/records/quizzes';

export type Answers = readonly QuizAnswerCreateDto[];

/** One of several stays chosen; others come and go, and what was taken back altogether still counts as answered. */
function choose(type: QuizQuestionType, chosen: readonly number[], optionId: number) {
  return type === QuizQuestionType.SingleSelect ? [optionId] : toggle(chosen, optionId);
}

/** The answers stand in the order in which the questions were first answered. */
export function answerWith(answers: Answers, { id: questionId, type }: QuizQuestionDto, optionId: number): Answers {
  const old = answers.find((answer) => answer.questionId === questionId);
  const answer = { questionId, optionIds: choose(type, old?.optionIds ?? [], optionId) };
  return old ? answers.map((one) => (one === old ? answer : one)) : [...answers, answer];
}
