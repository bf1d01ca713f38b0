import { useCallback, useMemo, useState } from 'react';

import { useBackgroundSource } from '../../../../services/loading/useSource';
import type { LectureChatCreateDto, LectureThreadDto } from '../../../../wire/records/lectureChats';
import type { SpaceSummaryDto } from '../../../../wire/records/spaces';
import { createThread } from './createThread';
import { loadThread } from './loadThread';
import { createActions } from './threadActions';
import { useLectureSocket } from './useLectureSocket';
import { useWriteOnce } from './useWriteOnce';

/** However often it is called while the work is under way: one more run serves all. */
function merged(work: () => Promise<void>) {
  let isBusy = false;
  let isStale = false;
  return async () => {
    isStale = true;
    if (isBusy) return;
    isBusy = true;
    while (isStale) {
      isStale = false;
      await work();
    }
    isBusy = false;
  };
}

/** The comments of a content, live. `count` tells how many there are; it is missing until that is known. */
export function useLectureThread(lectureId: number, count: number | undefined, { isActive }: SpaceSummaryDto) {
  const [thread] = useState(createThread);
  /** The first comment that somebody else has written since the thread was opened. */
  const [firstNewsId, setFirstNewsId] = useState<number>();
  const source = useBackgroundSource<LectureThreadDto>({
    of: count === undefined ? null : [lectureId],
    into: thread.held,
    load: (signal) => thread.load((shown) => loadThread(lectureId, Math.max(count ?? 0, shown), { signal })),
  });
  const writeOnce = useWriteOnce(lectureId, thread.comments);

  const { reload, change } = source;
  const refresh = useMemo(() => merged(reload), [reload]);
  useLectureSocket(lectureId, {
    onComment(comment) {
      thread.add(comment);
      setFirstNewsId((known) => known ?? comment.id);
    },
    onChange: () => void refresh(),
    onJoin: () => {
      if (source.is !== 'loading') void refresh();
    },
  });
  const write = useCallback(
    async (comment: LectureChatCreateDto) => thread.add(await writeOnce(comment)),
    [thread, writeOnce],
  );
  const actions = useMemo(
    () => createActions({ thread, lectureId, isActive, write, change, refresh }),
    [thread, lectureId, isActive, write, change, refresh],
  );
  return { source, firstNewsId, actions };
}
