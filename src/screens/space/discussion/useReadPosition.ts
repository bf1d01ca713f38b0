import { useEffect, useEffectEvent } from 'react';

import { ApiModule } from '../../../api';
import { inBackground } from '../../../api/failures';
import { useBackgroundSource } from '../../../services/loading/useSource';
import type { ChatReadResponseDto, ChatResponseDto } from '../../../wire/records/chats';

/** The comment at which this person stopped reading, unless it is the last one. Leaving the post keeps the new place. */
export function useReadPosition(postId: number | undefined, comments: readonly ChatResponseDto[] = []) {
  // Asked once: whoever comes back from another screen is still reading.
  const { data: place } = useBackgroundSource<Partial<ChatReadResponseDto>>({
    of: postId === undefined ? null : [postId],
    load: async () => (await ApiModule.Chat.GET_readChat(postId ?? 0)).data ?? {},
  });
  const keep = useEffectEvent(() => {
    if (postId !== undefined) inBackground(ApiModule.Chat.POST_readChat(postId, comments.at(-1)?.id));
  });
  useEffect(() => () => keep(), []);
  return place?.isLastChatId ? undefined : place?.chatId;
}
