import type { QuizSubmitResultReadDto } from '../../../../wire/records/quizzes';

export type SubmittedAnswer = QuizSubmitResultReadDto['answers'][number];

export function pickedIn(answer: SubmittedAnswer) {
  if ('correctOptionIds' in answer) return answer.submittedOptionIds ?? [];
  return typeof answer.submittedOptionId === 'number' ? [answer.submittedOptionId] : [];
}

/** How an option came out: chosen or not, and rightly so or not. */
export function outcomeOf(optionId: number, answer: SubmittedAnswer | undefined) {
  if (!answer) return 'plain';
  const correct = 'correctOptionId' in answer ? [answer.correctOptionId] : answer.correctOptionIds;
  const isCorrect = correct.includes(optionId);
  if (pickedIn(answer).includes(optionId)) return isCorrect ? 'right' : 'wrong';
  return isCorrect ? 'missed' : 'plain';
}
