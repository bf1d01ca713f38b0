import { useMemo } from 'react';

import type { Draft } from '../../../../components/shared/comments/draft';
import { RootViewManager } from '../../../../services/overlays/RootViewManager';
import { tell } from '../../../../services/overlays/tell';
import type { LectureChatDto } from '../../../../wire/records/lectureChats';
import type { BubbleActions } from './NewChatBubble';
import { NewChatViewMoreModal } from './NewChatViewMoreModal';
import { showChatOptions } from './showChatOptions';
import type { ThreadActions } from './threadActions';

interface Reader {
  userId?: number;
  isAdmin: boolean;
  isLecturer: boolean;
  pinnedId?: number;
  actions: ThreadActions;
  draft: Draft<LectureChatDto>;
  /** Brings a comment into view; false when the thread has it no longer. */
  show: (id: number) => boolean;
}

/** What a touch on a comment does. The same until something of it changes, so that no bubble is drawn anew for it. */
export function useBubbleActions({ userId, isAdmin, isLecturer, pinnedId, actions, draft, show }: Reader) {
  const { answer, edit } = draft;
  return useMemo((): BubbleActions => {
    const isPinned = ({ id }: LectureChatDto) => id === pinnedId;
    return {
      mark: (comment, mark) => void actions.mark(comment, mark),
      show: (id) => {
        if (!show(id)) tell('F040_010_toast_can_not_find', 'warning');
      },
      showWhole: (comment) =>
        RootViewManager.showRootView(
          <NewChatViewMoreModal
            comment={comment}
            isPinned={isPinned(comment)}
            isAdmin={isAdmin}
            mark={(marked, mark) => actions.mark(marked, mark)}
          />,
        ),
      showMenu: (comment) =>
        showChatOptions({
          comment,
          isMine: comment.author.id === userId,
          isPinned: isPinned(comment),
          isAdmin,
          isLecturer,
          actions,
          answer,
          edit,
        }),
    };
  }, [userId, isAdmin, isLecturer, pinnedId, actions, answer, edit, show]);
}
