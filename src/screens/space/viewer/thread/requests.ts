import { ApiModule } from '../../../../api';
import type { ThreadRequests } from '../../../../components/shared/comments/postOnce';
import type { LectureChatDto } from '../../../../wire/records/lectureChats';
import { loadThread } from './loadThread';

const { Lecture } = ApiModule;

/** Where the photos of comments go; documents go among the files of posts. */
export const photosOf = (lectureId: number) => `course/${lectureId}-chat`;

/** The comments on a content; `count` tells how many there are by now. */
export const commentsOn = (lectureId: number, count: () => number): ThreadRequests<LectureChatDto> => ({
  thread: `content ${lectureId}`,
  loadNickname: () => Lecture.GET_lecture_nickname(lectureId),
  loadLatest: async () => (await loadThread(lectureId, count() + 1)).chats,
  write: async ({ content, nicknameId, replyToId, files }) => {
    const attachments = files.map(({ url, size }) => {
      const type = url.startsWith(photosOf(lectureId)) ? ('IMAGE' as const) : ('FILE' as const);
      return { url, size, type };
    });
    const { data } = await Lecture.POST_lecture_chat(lectureId, {
      isAnonymous: nicknameId !== undefined,
      content,
      nicknameId,
      replyTo: replyToId,
      ...(attachments.length > 0 && { attachments }),
    });
    return data;
  },
  edit: (id, content) => Lecture.PATCH_lecture_chat(lectureId, id, { content }),
});
