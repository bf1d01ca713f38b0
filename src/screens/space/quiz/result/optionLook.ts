import type { QuizSubmitResultReadDto } from '../../../../wire/records/quizzes';

export type SubmittedAnswer = QuizSubmitResultReadDto['answers'][number];

/** How an option came out: chosen or not, and rightly so or not. */
export function lookOf(optionId: number, answer: SubmittedAnswer | undefined) {
  if (!answer) return 'plain';
  const isSingle = 'correctOptionId' in answer;
  const picked = isSingle ? [answer.submittedOptionId] : (answer.submittedOptionIds ?? []);
  const isCorrect = (isSingle ? [answer.correctOptionId] : answer.correctOptionIds).includes(optionId);
  if (picked.includes(optionId)) return isCorrect ? 'right' : 'wrong';
  return isCorrect ? 'missed' : 'plain';
}
