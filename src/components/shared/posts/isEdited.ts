import type { PostResponseCommon } from '../../../wire/records/posts';

export const isEdited = ({ createdAt, updatedAt }: PostResponseCommon) => Boolean(updatedAt) && updatedAt !== createdAt;
