import type { Language } from '../wire/accounts';
import type {
  SurveyNewAnswerCreateDto,
  SurveyNewAnswerSearchQueryDto,
  SurveyNewSearchDto,
  SurveyNewSumbitQueryDto,
  SurveySubmitterQueryDto,
} from '../wire/records/surveyAnswers';
import type { SurveyCopyCreateDto, SurveyNewCreateDto, SurveyNewUpdateDto } from '../wire/records/surveyBodies';
import type {
  SurveyNewAnswerResultResponseDto,
  SurveyNewResponseDto,
  SurveySubmitResponseDto,
} from '../wire/records/surveys';
import { get, sendIfAny } from './get';
import { apiRequest, type RequestOptions } from './request';
import { addQueryParameters } from './urls';

const BASE = '/surveys/v3';

/** The service splits these lists at plain commas. */
const withQuery = (url: string, query?: object | null) => addQueryParameters(url, query).replaceAll('%2C', ',');

export const Survey = {
  /** Resolves to the surveys themselves. */
  GET_surveys: async (query: SurveyNewSearchDto, options?: RequestOptions) =>
    (await get<SurveyNewResponseDto[]>(withQuery(BASE, query), [{ id: 'number', questions: [] }], options)).data,
  GET_answers: (surveyId: number, query: SurveyNewAnswerSearchQueryDto, options?: RequestOptions) =>
    get<SurveyNewAnswerResultResponseDto>(
      withQuery(`${BASE}/${surveyId}/answer`, query),
      { answers: [{ questionId: 'number' }] },
      options,
    ),
  GET_answer_submit: (surveyId: number, query?: SurveyNewSumbitQueryDto | null, options?: RequestOptions) =>
    get<SurveySubmitResponseDto>(
      withQuery(`${BASE}/${surveyId}/answer/submit`, query),
      { submitter: [{}], totalParticipants: 'number' },
      options,
    ),
  POST_surveys_answer: (surveyId: number, body: SurveyNewAnswerCreateDto, options?: RequestOptions) =>
    apiRequest('POST', `${BASE}/${surveyId}/answer`, body, options),
  /** Refused with "Not enough free survey count" when the space has used up its free surveys. */
  PATCH_surveys_open: (surveyId: number, options?: RequestOptions) =>
    sendIfAny<SurveyNewResponseDto>('PATCH', `${BASE}/${surveyId}/open`, null, {}, options),
  PATCH_surveys_close: (surveyId: number, options?: RequestOptions) =>
    apiRequest('PATCH', `${BASE}/${surveyId}/close`, null, options),
  DELETE_surveys: (surveyId: number, options?: RequestOptions) =>
    apiRequest('DELETE', `${BASE}/${surveyId}`, null, options),

  POST_surveys_copy: (surveyId: number, body: SurveyCopyCreateDto, options?: RequestOptions) =>
    apiRequest('POST', `${BASE}/${surveyId}/copy`, body, options),
  GET_answerer: (surveyId: number, query: SurveySubmitterQueryDto, options?: RequestOptions) =>
    apiRequest('GET', withQuery(`${BASE}/${surveyId}/submitter`, query), null, options),
  GET_excel: (surveyId: number, language: Language, options?: RequestOptions) =>
    apiRequest('GET', withQuery(`${BASE}/${surveyId}/excel`, { language }), null, options),
  POST_survey: ({ queryParams }: { queryParams: SurveyNewCreateDto }) => apiRequest('POST', BASE, queryParams),
  PATCH_surveys: ({ surveyId, queryParams }: { surveyId: number; queryParams: SurveyNewUpdateDto }) =>
    apiRequest('PATCH', `${BASE}/${surveyId}`, queryParams),
};
