import type { AnonymousNickname } from '../wire/records/authors';
import type { LectureQueryDto } from '../wire/records/contentQueries';
import type { LectureChatCreateDto, LectureChatDto, LectureChatUpdateDto } from '../wire/records/lectureChats';
import type {
  LectureEvaluationCreateDto,
  LectureProgressCreateDto,
  LectureProgressDto,
  LectureProgressQueryDto,
  MembersProgressDto,
} from '../wire/records/lectureProgress';
import type { LectureDetailResponseDto, LectureResponseDto } from '../wire/records/lectures';
import type { VimeoFilesDto } from '../wire/records/videos';
import { get, getIfAny, send } from './get';
import { apiRequest, type RequestOptions } from './request';
import { lectureComment, nickname } from './shapes';
import { addQueryParameters } from './urls';

const lecture = (lectureId: number) => `/v1/lectures/${lectureId}`;
const chat = (lectureId: number, chatId: number) => `${lecture(lectureId)}/chats/${chatId}`;

/** A content seen as a lecture: the lecture's id is the content's. */
export const Lecture = {
  POST_create_lecture_evaluation: (lectureId: number, body: LectureEvaluationCreateDto) =>
    apiRequest('POST', `${lecture(lectureId)}/evaluations`, body),
  GET_user_lecture_evaluation: (lectureId: number) => apiRequest('GET', `${lecture(lectureId)}/evaluations/me`),
  GET_fetch_specific_lecture: (lectureId: number) =>
    get<LectureDetailResponseDto>(lecture(lectureId), { id: 'number' }),
  POST_START_LECTURE: (lectureId: number) => apiRequest('POST', `${lecture(lectureId)}/start`),
  GET_lecture_nickname: (lectureId: number, options?: RequestOptions) =>
    get<AnonymousNickname>(`${lecture(lectureId)}/nickname`, nickname, options),

  GET_lecture_progress: (lectureId: number, query: LectureProgressQueryDto, options?: RequestOptions) =>
    get<MembersProgressDto>(
      addQueryParameters(`${lecture(lectureId)}/progress`, query),
      { data: [{}], count: {} },
      options,
    ),
  GET_lecture_progress_me: (lectureId: number, options?: RequestOptions) =>
    getIfAny<LectureProgressDto>(`${lecture(lectureId)}/progress/me`, {}, options),
  GET_lecture_progress_summary: (lectureId: number, options?: RequestOptions) =>
    apiRequest('GET', `${lecture(lectureId)}/progress-summary`, null, options),

  POST_lecture_chat: (lectureId: number, body: LectureChatCreateDto) =>
    send<LectureChatDto>('POST', `${lecture(lectureId)}/chats`, body, lectureComment),
  PATCH_lecture_chat: (lectureId: number, chatId: number, body: LectureChatUpdateDto) =>
    apiRequest('PATCH', chat(lectureId, chatId), body),
  DELETE_lecture_chat: (lectureId: number, chatId: number) => apiRequest('DELETE', chat(lectureId, chatId)),
  POST_lecture_chat_pin: (lectureId: number, chatId: number) => apiRequest('POST', `${chat(lectureId, chatId)}/pin`),
  DELETE_lecture_chat_pin: (lectureId: number, chatId: number) =>
    apiRequest('DELETE', `${chat(lectureId, chatId)}/pin`),
  POST_lecture_chat_clap: (lectureId: number, chatId: number, options?: RequestOptions) =>
    apiRequest('POST', `${chat(lectureId, chatId)}/clap`, null, options),
  DELETE_lecture_chat_clap: (lectureId: number, chatId: number, options?: RequestOptions) =>
    apiRequest('DELETE', `${chat(lectureId, chatId)}/clap`, null, options),
  POST_lecture_chat_curious: (lectureId: number, chatId: number, options?: RequestOptions) =>
    apiRequest('POST', `${chat(lectureId, chatId)}/curious`, null, options),
  DELETE_lecture_chat_curious: (lectureId: number, chatId: number, options?: RequestOptions) =>
    apiRequest('DELETE', `${chat(lectureId, chatId)}/curious`, null, options),

  POST_lecture_hand: (lectureId: number) => apiRequest('POST', `${lecture(lectureId)}/hands`),
  DELETE_lecture_hand: (lectureId: number) => apiRequest('DELETE', `${lecture(lectureId)}/hands`),
  POST_lecture_clap: (lectureId: number) => apiRequest('POST', `${lecture(lectureId)}/clap`),
  POST_lecture_curious: (lectureId: number) => apiRequest('POST', `${lecture(lectureId)}/curious`),
  POST_trans_lecture_index: (lectureId: number, to: number) =>
    apiRequest('POST', `${lecture(lectureId)}/transition`, { to }),
  GET_lecture_list: (query?: LectureQueryDto, options?: RequestOptions) =>
    get<LectureResponseDto[]>(addQueryParameters('/v1/lectures', query), [{ id: 'number' }], options),
  POST_lecture_hit: (lectureId: number, options?: RequestOptions) =>
    apiRequest('POST', `${lecture(lectureId)}/hits`, null, options),

  /** Takes the id that the video's host gave it. */
  GET_vimeo: (vimeoId: number) =>
    get<VimeoFilesDto>(`/vimeo/${vimeoId}`, { files: [{ rendition: 'string', link: 'string' }] }),
  POST_progress: (lectureId: number, body: LectureProgressCreateDto) =>
    apiRequest('POST', `${lecture(lectureId)}/progress`, body),
};
