import { useRef } from 'react';

import { ApiModule } from '../../../../api';
import { isOutage, isRefusal, NoAnswer } from '../../../../api/failures';
import { StateAtoms, useAtomValue } from '../../../../state';
import { SubmittedQuizAnswerError } from '../../../../wire/errorCodes';
import type { QuizAnswerSubmitReadDto, QuizDto } from '../../../../wire/records/quizzes';
import { findResult } from '../findResult';
import type { Answers } from './answers';

async function post({ id, version }: QuizDto, answers: Answers): Promise<QuizAnswerSubmitReadDto> {
  const { data } = await ApiModule.Quiz.POST_quiz_answer(id, { answers: [...answers], version });
  if (typeof data?.data?.score !== 'number') throw new NoAnswer('The answers came back without a result');
  return data.data;
}

/** Sends the answers. When the service's word is lost, it is asked whether it has them before they go again. */
export function useSubmission(quiz: QuizDto) {
  const userId = useAtomValue(StateAtoms.UserAtom.state)?.id ?? 0;
  const isInDoubt = useRef(false);

  return async (answers: Answers): Promise<QuizAnswerSubmitReadDto> => {
    const arrived = isInDoubt.current && (await findResult(quiz.id, userId));
    if (arrived) return arrived;
    return post(quiz, answers).catch(async (error: unknown) => {
      isInDoubt.current = isOutage(error) || isRefusal(error, SubmittedQuizAnswerError.code);
      const result = isInDoubt.current && (await findResult(quiz.id, userId));
      if (result) return result;
      throw error;
    });
  };
}
