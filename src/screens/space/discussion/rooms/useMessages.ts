import { useRef } from 'react';

import { ApiModule } from '../../../../api';
import { inBackground, isNotFound } from '../../../../api/failures';
import { useSource } from '../../../../services/loading/useSource';
import type { ChatResponseDto } from '../../../../wire/records/chats';
import { loadMessages } from './loadMessages';

interface Place {
  postId?: number;
  /** Without it, one's own room. */
  roomId?: number;
  /** With somebody to whom nobody has written yet there is nothing to load. */
  isNew: boolean;
  /** The room has gone, and its post perhaps with it. */
  onGone: () => void;
}

/** The messages of a feedback room. What has been shown counts as read. */
export function useMessages({ postId, roomId, isNew, onGone }: Place) {
  const lastRead = useRef<number>(undefined);
  /** Said once: whoever stays to save what they have typed is left in peace. */
  const isGone = useRef(false);
  return useSource<ChatResponseDto[]>({
    of: postId === undefined ? null : [postId],
    by: [roomId],
    every: 3000,
    load: async (signal) => (postId === undefined || isNew ? [] : loadMessages(postId, roomId, signal)),
    onAnswer: (messages) => {
      const chatId = messages.at(-1)?.id;
      if (chatId === undefined || chatId === lastRead.current) return;
      lastRead.current = chatId;
      inBackground(ApiModule.Feedback.POST_feedbackChatRead({ chatId }));
    },
    onFailure: (error) => {
      if (!isNotFound(error) || isGone.current) return;
      isGone.current = true;
      onGone();
    },
  });
}
