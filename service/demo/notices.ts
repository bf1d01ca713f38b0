import { tellOfChat, tellOfInvitation, tellOfPost } from '../school/notices';
import type { State } from '../state';

const DAY = 86_400_000;

/** What people were told in the last days; what is older than one day they have read. */
export function recallNotices(state: State, now: Date) {
  const recent = state.posts.filter(({ createdAt }) => now.getTime() - createdAt.getTime() < 3 * DAY);
  for (const post of recent) {
    tellOfPost(state, post);
    for (const chat of post.chats) tellOfChat(state, post, chat);
  }
  for (const space of state.spaces) {
    const owner = space.members.find(({ isOwner }) => isOwner)?.userId ?? 0;
    for (const member of space.members)
      if (member.status === 'WAITING') tellOfInvitation(state, space, member, owner, new Date(now.getTime() - DAY / 2));
  }
  state.notices.sort((a, b) => a.createdAt.getTime() - b.createdAt.getTime());
  state.notices.forEach((notice, index) =>
    Object.assign(notice, { id: index + 1, isRead: now.getTime() - notice.createdAt.getTime() > DAY }),
  );
}
