import { ApiModule } from '../../../api';
import { isRefusal } from '../../../api/failures';
import { NoSubmittedQuizAnswerError } from '../../../wire/errorCodes';
import type { QuizSubmitResultReadDto } from '../../../wire/records/quizzes';

/** What a member has submitted, marked; nothing while they have not. */
export async function findResult(quizId: number, userId: number): Promise<QuizSubmitResultReadDto | null> {
  try {
    return (await ApiModule.Quiz.GET_quiz_submit_result(quizId, { userId })).data.data;
  } catch (error) {
    if (isRefusal(error, NoSubmittedQuizAnswerError.code)) return null;
    throw error;
  }
}
