import { atom } from 'jotai';
import { useCallback, useMemo, useState } from 'react';

import { useBackgroundSource } from '../../../../services/loading/useSource';
import { store } from '../../../../state';
import type { LectureChatCreateDto, LectureThreadDto } from '../../../../wire/records/lectureChats';
import type { SpaceSummaryDto } from '../../../../wire/records/spaces';
import { withComment } from './changes';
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
  const [held] = useState(() => atom<LectureThreadDto | null>(null));
  const comments = useCallback(() => store.get(held)?.chats ?? [], [held]);
  /** The first comment that somebody else has written since the thread was opened. */
  const [firstNewsId, setFirstNewsId] = useState<number>();
  const source = useBackgroundSource<LectureThreadDto>({
    of: count === undefined ? null : [lectureId],
    into: held,
    load: (signal) => loadThread(lectureId, Math.max(count ?? 0, comments().length + 1), { signal }),
  });
  const writeOnce = useWriteOnce(lectureId, comments);

  const { reload, change, amend } = source;
  const refresh = useMemo(() => merged(reload), [reload]);
  useLectureSocket(lectureId, {
    onComment(comment) {
      amend(withComment(comment));
      setFirstNewsId((known) => known ?? comment.id);
    },
    onChange: () => void refresh(),
    onJoin: () => {
      if (source.is !== 'loading') void refresh();
    },
  });
  const write = useCallback(
    async (comment: LectureChatCreateDto) => amend(withComment(await writeOnce(comment))),
    [amend, writeOnce],
  );
  const actions = useMemo(
    () => createActions({ amend, lectureId, isActive, write, change, refresh }),
    [amend, lectureId, isActive, write, change, refresh],
  );
  return { source, firstNewsId, actions };
}
