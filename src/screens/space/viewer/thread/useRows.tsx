import { useMemo } from 'react';

import { threadRows, type ThreadRow } from '../../../../components/shared/comments/threadRows';
import type { LectureChatDto } from '../../../../wire/records/lectureChats';
import { DayLine, NewsLine } from './dividers';
import { hideUnnamed } from './hideUnnamed';
import { NewChatBubble, type BubbleActions } from './NewChatBubble';

interface Shown {
  comments: readonly LectureChatDto[];
  firstNewsId?: number;
  pinnedId?: number;
  userId?: number;
  lecturerId: number;
  isAdmin: boolean;
  actions: BubbleActions;
}

/** The rows of a thread, and what draws them. Both stay the same until there is something to be drawn anew. */
export function useRows({ comments, firstNewsId, pinnedId, userId, lecturerId, isAdmin, actions }: Shown) {
  const rows = useMemo(() => threadRows(hideUnnamed(comments), { above: firstNewsId }), [comments, firstNewsId]);
  const renderItem = useMemo(
    () =>
      function LectureRow({ item }: { item: ThreadRow<LectureChatDto> }) {
        if (typeof item === 'number') return <DayLine day={item} />;
        if (!('content' in item)) return <NewsLine />;
        return (
          <NewChatBubble
            comment={item}
            isMine={item.author.id === userId}
            isPinned={item.id === pinnedId}
            isByLecturer={item.author.id === lecturerId}
            isAdmin={isAdmin}
            actions={actions}
          />
        );
      },
    [userId, pinnedId, lecturerId, isAdmin, actions],
  );
  return { rows, renderItem };
}
