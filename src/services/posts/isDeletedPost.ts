import { isRefusal, refusalOf } from '../../api/failures';
import { PostExceptionCode } from '../../wire/exceptionCodes';

/** For a deleted post the service answers with a good status, but without data, or it gives its reason. */
export function isDeletedPost(error: unknown) {
  const { status = 500, data } = refusalOf(error) ?? {};
  const { DeletedPost, NotFound } = PostExceptionCode;
  return (status < 400 && !data?.data) || isRefusal(error, DeletedPost) || isRefusal(error, NotFound);
}
