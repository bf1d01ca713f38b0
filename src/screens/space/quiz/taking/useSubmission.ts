import { ApiModule } from '../../../../api';
import { useSendOnce } from '../../../../services/loading/useSendOnce';
import { StateAtoms, useAtomValue } from '../../../../state';
import type { QuizAnswerSubmitReadDto, QuizDto } from '../../../../wire/records/quizzes';
import { findResult } from '../findResult';
import type { Answers } from './answers';

async function post({ id, version }: QuizDto, answers: Answers): Promise<QuizAnswerSubmitReadDto> {
  const { data } = await ApiModule.Quiz.POST_quiz_answer(id, { answers: [...answers], version });
  return data.data;
}

/** Sends the answers to a quiz, and brings its result. */
export function useSubmission(quiz: QuizDto) {
  const userId = useAtomValue(StateAtoms.UserAtom.state)?.id ?? 0;
  const sendOnce = useSendOnce<QuizAnswerSubmitReadDto>();
  return (answers: Answers) =>
    sendOnce(
      () => post(quiz, answers),
      () => findResult(quiz.id, userId),
    );
}
