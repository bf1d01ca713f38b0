import { refusalOf } from '../../api/failures';

/** Of a post that is gone the service says so in an answer that counts as good, but holds nothing. */
export function isDeletedPost(error: unknown) {
  const { status = 500, data } = refusalOf(error) ?? {};
  return status < 400 && !data?.data;
}
