import { ApiModule } from '../../../../api';
import { refusalOf } from '../../../../api/failures';

/** How the service says that nobody has written yet. */
const NO_ROOM = 'Participant has not initiated room';
const MOST = 1000;

/** The messages of a feedback room; without its id, of one's own. */
export async function loadMessages(postId: number, roomId?: number | null, signal?: AbortSignal) {
  try {
    const query = { roomId, isInstituteAdmin: false, take: MOST };
    return (await ApiModule.Feedback.GET_feedbackChat(postId, query, { signal })).data.chats;
  } catch (error) {
    if (refusalOf(error)?.data.message === NO_ROOM) return [];
    throw error;
  }
}
