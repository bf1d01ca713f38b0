import { ApiModule } from '../../../../api';
import { orDone } from '../../../../api/failures';
import { withoutComment } from '../../../../components/shared/comments/deletion';
import type { Source } from '../../../../services/loading/useSource';
import { orTell, tell } from '../../../../services/overlays/tell';
import type { LectureChatDto, LectureThreadDto } from '../../../../wire/records/lectureChats';
import { inComment } from './changes';
import { marking, withMark, type Mark } from './marking';

interface Doing extends Pick<Source<LectureThreadDto>, 'change' | 'amend'> {
  lectureId: number;
  isActive: boolean;
}

/** What people do in the thread of a content. In an inactive space all of it is refused with a word. */
export function createActions({ amend, lectureId, isActive, change }: Doing) {
  const mayWrite = () => {
    if (!isActive) tell('F010_060_toast_inactive_read_only', 'warning');
    return isActive;
  };
  return {
    mayWrite,
    async remove(comment: LectureChatDto) {
      if (!mayWrite()) return;
      const { id } = comment;
      const show = withoutComment(comment);
      const removed = change({
        about: `comment ${id}`,
        to: 'gone',
        show: ({ chats, pinnedChat }) => ({
          chats: show(chats),
          pinnedChat: pinnedChat?.id === id ? null : pinnedChat,
        }),
        send: () => orDone(ApiModule.Lecture.DELETE_lecture_chat(lectureId, id)),
      });
      await orTell(removed);
    },
    async pin(comment: LectureChatDto, isPinned: boolean) {
      if (!mayWrite()) return;
      const request = isPinned ? 'POST_lecture_chat_pin' : 'DELETE_lecture_chat_pin';
      if (await orTell(ApiModule.Lecture[request](lectureId, comment.id)))
        amend((held) => ({ ...held, pinnedChat: isPinned ? comment : null }));
    },
    /** True when the service has taken it. */
    async mark(comment: LectureChatDto, mark: Mark) {
      if (!mayWrite()) return false;
      const { id } = comment;
      const { has, set, unset } = marking[mark];
      const isOn = !comment[has];
      return orTell(
        change({
          about: `${mark} ${id}`,
          to: isOn,
          show: inComment(id, (one) => withMark(one, mark, isOn)),
          send: () => ApiModule.Lecture[isOn ? set : unset](lectureId, id),
        }),
      );
    },
  };
}
export type ThreadActions = ReturnType<typeof createActions>;
