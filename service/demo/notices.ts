import { tellOfChat, tellOfContent, tellOfInvitation, tellOfPost, tellOfSurvey } from '../school/notices';
import type { State } from '../state';

const DAY = 86_400_000;

/** What people were told in the last days; what is older than one day they have read. */
export function recallNotices(state: State, now: Date) {
  const isRecent = (date: Date | null) => date !== null && now.getTime() - date.getTime() < 3 * DAY;
  for (const post of state.posts.filter(({ createdAt }) => isRecent(createdAt))) {
    tellOfPost(state, post);
    for (const chat of post.chats) tellOfChat(state, post, chat);
  }
  for (const content of state.contents) if (isRecent(content.createdAt)) tellOfContent(state, content);
  for (const survey of state.surveys) if (isRecent(survey.openedAt)) tellOfSurvey(state, survey);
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
