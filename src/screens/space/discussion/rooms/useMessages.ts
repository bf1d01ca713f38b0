import { useRef } from 'react';

import { ApiModule } from '../../../../api';
import { inBackground, isNotFound } from '../../../../api/failures';
import { useSource } from '../../../../services/loading/useSource';
import type { ChatResponseDto } from '../../../../wire/records/chats';
import { loadMessages } from './loadMessages';

interface Place {
  postId?: number;
  /** Missing for the user's own room. */
  roomId?: number;
  /** The room will be made by its first message, so there is nothing to load. */
  isNew: boolean;
  /** The room has been deleted, perhaps with its post. */
  onGone: () => void;
}

/** The messages of a feedback room. What has been shown counts as read. */
export function useMessages({ postId, roomId, isNew, onGone }: Place) {
  const lastRead = useRef<number>(undefined);
  /** `onGone` runs once: people may stay to copy what they have typed. */
  const isGone = useRef(false);
  return useSource<ChatResponseDto[]>({
    of: postId === undefined ? null : [postId],
    every: 3000,
    load: async (signal) => (postId === undefined || isNew ? [] : loadMessages(postId, roomId, signal)),
    onAnswer: (messages) => {
      const chatId = messages.at(-1)?.id;
      if (postId === undefined || chatId === undefined || chatId === lastRead.current) return;
      if (roomId) inBackground(ApiModule.Feedback.POST_markFeedbackRoomAsRead(postId, roomId));
      // On a bad line the next answer tells it again.
      inBackground(ApiModule.Feedback.POST_feedbackChatRead({ chatId }).then(() => (lastRead.current = chatId)));
    },
    onFailure: (error) => {
      if (!isNotFound(error) || isGone.current) return;
      isGone.current = true;
      onGone();
    },
  });
}
