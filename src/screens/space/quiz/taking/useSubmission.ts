import { ApiModule } from '../../../../api';
import { sendOnce } from '../../../../services/loading/sendOnce';
import { StateAtoms, useAtomValue } from '../../../../state';
import type { QuizAnswerSubmitReadDto, QuizDto, QuizSubmitResultReadDto } from '../../../../wire/records/quizzes';
import { findResult } from '../findResult';
import { type Answers, areMarkedIn } from './answers';

export interface Submission {
  result: QuizAnswerSubmitReadDto;
  /** False when earlier answers had arrived: from another device, or when nobody heard of it. Only those count. */
  doesCount: boolean;
}

interface Arrived {
  result: QuizAnswerSubmitReadDto;
  /** Of earlier answers. */
  marked?: QuizSubmitResultReadDto;
}

/** Sends the answers to a quiz, and brings its result. */
export function useSubmission(quiz: QuizDto) {
  const userId = useAtomValue(StateAtoms.UserAtom.state)?.id ?? 0;
  return async (answers: Answers): Promise<Submission> => {
    const post = async () => {
      const body = { answers: [...answers], version: quiz.version };
      return { result: (await ApiModule.Quiz.POST_quiz_answer(quiz.id, body)).data.data };
    };
    const findArrived = async () => {
      const marked = await findResult(quiz.id, userId);
      return marked && { result: marked, marked };
    };
    const { result, marked } = await sendOnce<Arrived>(['answers to quiz', quiz.id], post, findArrived);
    return { result, doesCount: !marked || areMarkedIn(marked, quiz, answers) };
  };
}
