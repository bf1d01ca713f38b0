import type { QuizMultipleChoiceAnswer, QuizSingleChoiceAnswer } from '../../../../wire/records/quizzes';

export type SubmittedAnswer = QuizSingleChoiceAnswer & QuizMultipleChoiceAnswer;

/** The kind of a question tells whether its answer names one option or a list. The other name may come too, and be empty. */
const named = (one?: number | null, several?: readonly number[] | null) =>
  [one, ...(several ?? [])].filter((id) => typeof id === 'number');

/** How an option came out: chosen or not, and rightly so or not. */
export function outcomeOf(optionId: number, answer: SubmittedAnswer | undefined) {
  if (!answer) return 'plain';
  const isCorrect = named(answer.correctOptionId, answer.correctOptionIds).includes(optionId);
  const isChosen = named(answer.submittedOptionId, answer.submittedOptionIds).includes(optionId);
  if (isChosen) return isCorrect ? 'right' : 'wrong';
  return isCorrect ? 'missed' : 'plain';
}
