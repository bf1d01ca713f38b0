import { ApiModule } from '../../../../api';
import { sendFirst } from '../../../../services/loading/sendOnce';
import { StateAtoms, useAtomValue } from '../../../../state';
import type { QuizAnswerSubmitReadDto, QuizDto } from '../../../../wire/records/quizzes';
import { findResult } from '../findResult';
import type { Answers } from './answers';

/** Sends the answers to a quiz, and brings its result. */
export function useSubmission({ id, version }: QuizDto) {
  const userId = useAtomValue(StateAtoms.UserAtom.state)?.id ?? 0;
  return (answers: Answers) =>
    sendFirst<QuizAnswerSubmitReadDto>(
      ['answers to quiz', id, answers],
      async () => (await ApiModule.Quiz.POST_quiz_answer(id, { answers: [...answers], version })).data.data,
      () => findResult(id, userId),
    );
}
