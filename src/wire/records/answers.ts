/** The body of the endpoints that wrap their payload. `success` false is a failure, though the request went through. */
export interface ResultEnvelope<T> {
  success: boolean;
  /** On a failure, its details: after a post, the tag names that no longer exist. */
  data: T;
  errCode?: string;
}

/** A page of a list, in the order in which it is shown. */
export interface CursorPage<T> {
  list: T[];
  meta: {
    totalCount: number;
    /** Asks for the next page; null when this was the last. */
    nextCursor: string | number | null;
  };
}
