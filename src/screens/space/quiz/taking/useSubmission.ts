import { ApiModule } from '../../../../api';
import type { SendOnce } from '../../../../services/loading/useSendOnce';
import { StateAtoms, useAtomValue } from '../../../../state';
import type { QuizAnswerSubmitReadDto, QuizDto } from '../../../../wire/records/quizzes';
import { findResult } from '../findResult';
import { type Answers, areMarkedIn } from './answers';

export interface Submission {
  result: QuizAnswerSubmitReadDto;
  /** False when earlier answers had arrived: from another device, or when nobody heard of it. Only those count. */
  doesCount: boolean;
}

/** Sends the answers to a quiz, and brings its result. */
export function useSubmission(quiz: QuizDto, sendOnce: SendOnce<Submission>) {
  const userId = useAtomValue(StateAtoms.UserAtom.state)?.id ?? 0;
  return (answers: Answers) => {
    const post = async () => {
      const body = { answers: [...answers], version: quiz.version };
      return { result: (await ApiModule.Quiz.POST_quiz_answer(quiz.id, body)).data.data, doesCount: true };
    };
    const findArrived = async () => {
      const result = await findResult(quiz.id, userId);
      return result && { result, doesCount: areMarkedIn(result, quiz, answers) };
    };
    return sendOnce(post, findArrived);
  };
}
