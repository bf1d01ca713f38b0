import { ApiModule } from '../../../../api';
import type { RequestOptions } from '../../../../api/request';
import type { LectureThreadDto } from '../../../../wire/records/lectureChats';

const LEAST = 100;

/** Loads all comments of a content; `expected` is how many there may be. */
export async function loadThread(
  lectureId: number,
  expected: number,
  options?: RequestOptions,
): Promise<LectureThreadDto> {
  const take = Math.max(LEAST, expected);
  const { data } = await ApiModule.Content.GET_content_chats({ order: 'ASC', skip: 0, take }, lectureId, options);
  // A full answer may have left some out.
  return data.chats.length < take ? data : loadThread(lectureId, take * 10, options);
}
