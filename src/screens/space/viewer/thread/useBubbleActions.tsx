import type { Draft } from '../../../../components/shared/comments/draft';
import { RootViewManager } from '../../../../services/overlays/RootViewManager';
import { tell } from '../../../../services/overlays/tell';
import { StateAtoms, useAtomValue } from '../../../../state';
import type { LectureChatDto } from '../../../../wire/records/lectureChats';
import type { BubbleActions } from './NewChatBubble';
import { NewChatViewMoreModal } from './NewChatViewMoreModal';
import { showChatOptions } from './showChatOptions';
import type { ThreadActions } from './threadActions';

interface Reader {
  isAdmin: boolean;
  isLecturer: boolean;
  pinnedId?: number;
  actions: ThreadActions;
  draft: Draft;
  /** Brings a comment into view; false when the thread has it no longer. */
  show: (id: number) => boolean;
}

/** What a touch on a comment does. */
export function useBubbleActions({ pinnedId, show, draft, ...reader }: Reader): BubbleActions {
  const userId = useAtomValue(StateAtoms.UserAtom.state)?.id;
  const { isAdmin, actions } = reader;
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
        ...reader,
        ...draft,
        comment,
        isMine: comment.author.id === userId,
        isPinned: isPinned(comment),
      }),
  };
}
