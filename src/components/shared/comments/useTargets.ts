import { useMemo, useState, type Dispatch, type SetStateAction } from 'react';

interface Comment {
  id: number;
  deletedAt?: string | null;
}

/** What somebody's writing is for. */
export interface Targets<One> {
  /** The comment that is being answered. */
  answered?: One;
  /** The own comment that is being written anew. */
  edited?: One;
  /** Both take the comment's id, or nothing to end it. */
  answer: Dispatch<SetStateAction<number | undefined>>;
  edit: Dispatch<SetStateAction<number | undefined>>;
}

/** Ends a target once it has been written to, but no other one that was chosen meanwhile. */
export const endOf = (target?: Comment) => (id?: number) => (id === target?.id ? undefined : id);

/** What has been deleted is not found, though the thread may still show where it stood. */
export const findComment = <One extends Comment>(comments: readonly One[], id?: number) =>
  comments.find((comment) => comment.id === id && !comment.deletedAt);

/** Targets are found anew with every change of the comments. */
export function useTargets<One extends Comment>(comments: readonly One[]): Targets<One> {
  const [answeredId, answer] = useState<number>();
  const [editedId, edit] = useState<number>();
  return useMemo(
    () => ({ answered: findComment(comments, answeredId), edited: findComment(comments, editedId), answer, edit }),
    [comments, answeredId, editedId],
  );
}
