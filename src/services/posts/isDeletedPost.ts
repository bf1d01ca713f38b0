import { refusalOf } from '../../api/failures';

/** For a deleted post the service answers with a good status, but without data. */
export function isDeletedPost(error: unknown) {
  const { status = 500, data } = refusalOf(error) ?? {};
  return status < 400 && !data?.data;
}
