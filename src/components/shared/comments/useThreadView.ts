import { useEffect, useEffectEvent, useRef, useState } from 'react';

import type { ListHandle } from '../../../platform/list';
import { useReadFromStart } from '../../../platform/reader';
import { findComment, type AnyComment } from './draft';

/** A jump over more rows than this is not animated: it would only be a blur. */
const NEAR = 20;

/** Milliseconds until a comment that is sought is there. */
const JUMP = 500;

/** How far the list of a thread is scrolled. It follows new comments, unless people are reading further up. */
export function useThreadView<One extends AnyComment>(comments: readonly One[] | undefined, userId?: number) {
  const list = useRef<ListHandle>(null);
  const [isAtEnd, setAtEnd] = useState(true);
  /** Until the first comments are drawn, the list must not follow its end. */
  const [isReady, setReady] = useState(false);
  const newest = useRef<number>(undefined);
  /** The newest comment of somebody else that has come since, until people go to it. */
  const [unseenId, setUnseenId] = useState<number>();
  const isSendingOwn = useRef(false);
  /** Where a quote has led last, and how often quotes have led anywhere. */
  const [sought, setSought] = useState({ id: 0, times: 0 });
  const soughtRow = useReadFromStart(sought.times > 0 && sought.times, JUMP);

  useEffect(() => list.current?.getState().listen('isWithinMaintainScrollAtEndThreshold', setAtEnd), []);

  const showEnd = () => {
    setUnseenId(undefined);
    const { distanceFromEnd = 0, scrollLength = 0 } = list.current?.getState() ?? {};
    // On a long way the list learns the heights of its rows, and an animation would stop short.
    void list.current?.scrollToEnd({ animated: distanceFromEnd < scrollLength });
  };

  const last = comments?.at(-1);
  const followNewest = useEffectEvent(() => {
    const before = newest.current;
    newest.current = Math.max(before ?? 0, last?.id ?? 0);
    const isNew = before !== undefined && newest.current > before;
    if (isNew && last?.author?.id === userId) isSendingOwn.current = true;
    if (!isSendingOwn.current) return isNew && setUnseenId(last?.id);
    // It may have been sent before the thread was there, which has no end to go to until it is drawn.
    if (!isReady) return undefined;
    isSendingOwn.current = false;
    // By the next frame the field has shrunk again.
    return requestAnimationFrame(showEnd);
  });
  const isLoaded = comments !== undefined;
  useEffect(() => {
    if (isLoaded) followNewest();
  }, [isLoaded, last?.id, isReady]);

  /** Scrolls to a comment, `covered` below the top of the list. False if the thread doesn't have it. */
  const show = (id: number, covered = 0) => {
    const key = String(id);
    const { start = 0, indexByKey } = list.current?.getState() ?? {};
    const index = indexByKey?.(key);
    if (index === undefined) return false;
    setSought(({ times }) => ({ id, times: times + 1 }));
    const animated = Math.abs(index - start) < NEAR;
    void list.current?.scrollToKey({ key, animated, viewPosition: 0, viewOffset: covered });
    return true;
  };

  const onReady = () => {
    setReady(true);
    // The listener tells only of changes.
    setAtEnd(list.current?.getState().isWithinMaintainScrollAtEndThreshold ?? true);
  };
  /** To be put around the request for an own comment: the service doesn't tell whose an anonymous one is. */
  const followOwn = <Sent>(sending: Promise<Sent>) => {
    isSendingOwn.current = true;
    return sending.catch((error: unknown) => {
      isSendingOwn.current = false;
      throw error;
    });
  };
  const unseen = findComment(comments, unseenId);
  /** For the row of a comment, where screen readers go on once a quote has led there. */
  const rowOf = ({ id }: One) => (id === sought.id ? soughtRow : undefined);
  return { list, isAtEnd, isReady, onReady, unseen, show, showEnd, followOwn, rowOf };
}
