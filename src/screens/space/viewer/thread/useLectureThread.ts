import { atom } from 'jotai';
import { useMemo, useState } from 'react';

import { useBackgroundSource } from '../../../../services/loading/useSource';
import { store } from '../../../../state';
import type { LectureChatDto, LectureThreadDto } from '../../../../wire/records/lectureChats';
import type { SpaceSummaryDto } from '../../../../wire/records/spaces';
import { inComment, withComment } from './changes';
import { loadThread } from './loadThread';
import { commentsOn } from './requests';
import { createActions } from './threadActions';
import { useLectureSocket } from './useLectureSocket';

/** Runs `work` once at a time. All calls meanwhile are served by one more run after it. */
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
  const known = () => store.get(held)?.chats.length ?? 0;
  /** The first comment that somebody else has written since the thread was opened. */
  const [firstNewsId, setFirstNewsId] = useState<number>();
  const source = useBackgroundSource<LectureThreadDto>({
    of: count === undefined ? null : [lectureId],
    into: held,
    load: (signal) => loadThread(lectureId, Math.max(count ?? 0, known() + 1), { signal }),
  });

  const { reload, change, amend } = source;
  const refresh = useMemo(() => merged(reload), [reload]);
  useLectureSocket(lectureId, {
    onComment(comment, isByOther) {
      amend(withComment(comment));
      if (isByOther) setFirstNewsId((known) => known ?? comment.id);
    },
    onChange: () => void refresh(),
    onJoin: () => {
      if (source.is !== 'loading') void refresh();
    },
  });
  const actions = createActions({ amend, lectureId, isActive, change });
  const thread = commentsOn(lectureId, known);
  return {
    source,
    firstNewsId,
    actions,
    requests: {
      ...thread,
      async edit(id: number, content: string) {
        await thread.edit(id, content);
        amend(inComment(id, (comment) => ({ ...comment, content, isEdited: true })));
      },
    },
    add: (comment?: LectureChatDto) => comment && amend(withComment(comment)),
    refresh,
  };
}
