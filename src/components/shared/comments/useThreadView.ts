import { useEffect, useEffectEvent, useRef, useState } from 'react';

import type { ListHandle } from '../../../platform/list';
import { findComment, type AnyComment } from './draft';

/** How far a jump still moves; beyond that it would only be a blur. */
const NEAR = 20;

/** Where somebody stands in a thread, and what brings them elsewhere. */
export function useThreadView<One extends AnyComment>(comments: readonly One[] | undefined, userId?: number) {
  const list = useRef<ListHandle>(null);
  const [isAtEnd, setAtEnd] = useState(true);
  /** News move the view of those who stand at the end. The first comments are none, though an empty list ends where it begins. */
  const [isFollowing, setFollowing] = useState(false);
  /** The newest comment of somebody else, since the thread was opened, until it is gone to. */
  const [newsId, setNewsId] = useState<number>();
  const newest = useRef<number>(undefined);
  /** The service doesn't tell whose an anonymous comment is, so the composer does. */
  const isExpected = useRef(false);

  useEffect(() => list.current?.getState().listen('isWithinMaintainScrollAtEndThreshold', setAtEnd), []);

  const showEnd = () => {
    setNewsId(undefined);
    const { distanceFromEnd = 0, scrollLength = 0 } = list.current?.getState() ?? {};
    // On a long way the list learns the heights of its rows, and would stop short.
    void list.current?.scrollToEnd({ animated: distanceFromEnd < scrollLength });
  };

  const last = comments?.at(-1);
  const greet = useEffectEvent(() => {
    const before = newest.current;
    newest.current = Math.max(before ?? 0, last?.id ?? 0);
    if (!last || before === undefined || last.id <= before) return;
    // The field gives its room back with the same drawing.
    if (isExpected.current || last.author?.id === userId) requestAnimationFrame(showEnd);
    else setNewsId(last.id);
    isExpected.current = false;
  });
  const isThere = comments !== undefined;
  useEffect(() => {
    if (isThere) greet();
  }, [isThere, last?.id]);

  /** Brings a comment into view, below what covers the top of the list; tells whether the thread has it. */
  const show = (id: number, covered = 0) => {
    const key = String(id);
    const { start = 0, indexByKey } = list.current?.getState() ?? {};
    const index = indexByKey?.(key);
    if (index === undefined) return false;
    const animated = Math.abs(index - start) < NEAR;
    void list.current?.scrollToKey({ key, animated, viewPosition: 0, viewOffset: covered });
    return true;
  };

  /** Runs once the list stands: from then on it tells only of changes. */
  const follow = () => {
    setFollowing(true);
    setAtEnd(list.current?.getState().isWithinMaintainScrollAtEndThreshold ?? true);
  };
  /** Takes the sending of a new comment. */
  const expectOwn = <Sent>(sending: Promise<Sent>) => {
    isExpected.current = true;
    return sending.catch((error: unknown) => {
      isExpected.current = false;
      throw error;
    });
  };
  const news = findComment(comments, newsId);
  return { list, isAtEnd, isFollowing, follow, news, show, showEnd, expectOwn };
}
