import type { ResultEnvelope } from '../wire/records/answers';
import type {
  QuizAnswersCreateDto,
  QuizAnswerSubmitQueryDto,
  QuizAnswerSubmitResultQueryDto,
  QuizSettingUpdateDto,
  QuizUpdateDto,
} from '../wire/records/quizBodies';
import type {
  QuizAnswerSubmitReadDto,
  QuizAnswerSubmittersReadDto,
  QuizSubmitResultReadDto,
} from '../wire/records/quizzes';
import { get, send } from './get';
import { apiRequest, type RequestOptions } from './request';
import { addQueryParameters } from './urls';

export const Quiz = {
  POST_quiz_answer: (quizId: number, body: QuizAnswersCreateDto, options?: RequestOptions) =>
    send<ResultEnvelope<QuizAnswerSubmitReadDto>>('POST', `/v1/quiz/${quizId}/answer`, body, { data: {} }, options),
  /** Refused with "quiz/no-submitted-quiz-answer" for a member who has not submitted. */
  GET_quiz_submit_result: (quizId: number, query: QuizAnswerSubmitResultQueryDto, options?: RequestOptions) =>
    get<ResultEnvelope<QuizSubmitResultReadDto>>(
      addQueryParameters(`/v1/quiz/${quizId}/answer/submit-result`, query),
      { data: { answers: [] } },
      options,
    ),
  GET_quiz_submit_list: (quizId: number, query: QuizAnswerSubmitQueryDto, options?: RequestOptions) =>
    get<ResultEnvelope<QuizAnswerSubmittersReadDto>>(
      addQueryParameters(`/v1/quiz/${quizId}/answer/submit`, query),
      { data: { items: [{ user: {} }] } },
      options,
    ),

  UPDATE_quiz: (quizId: number, body: QuizUpdateDto, options?: RequestOptions) =>
    apiRequest('PATCH', `/v1/quiz/${quizId}`, body, options),
  GET_quiz_setting: (quizId: number, options?: RequestOptions) =>
    apiRequest('GET', `/v1/quiz/${quizId}/setting`, null, options),
  UPDATE_quiz_setting: (quizId: number, body: QuizSettingUpdateDto, options?: RequestOptions) =>
    apiRequest('PATCH', `/v1/quiz/${quizId}/setting`, body, options),
  GET_quiz_excel: (quizId: number, options?: RequestOptions) =>
    apiRequest('GET', `/v1/quiz/${quizId}/excel`, null, options),
};
