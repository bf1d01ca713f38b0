import {
  type Account,
  type Chat,
  type Content,
  newId,
  type Notice,
  type Post,
  type Reaction,
  type Space,
  type SpaceMember,
  type State,
  type Survey,
} from '../state';
import { completedAt, kindOf } from './contents';
import { nameIn, spaceOf } from './members';
import { plainText } from './text';

type Told = Omit<Notice, 'id' | 'userId' | 'isRead'>;

function tell(state: State, userIds: (number | undefined)[], told: Told) {
  for (const userId of userIds) if (userId) state.notices.push({ ...told, id: newId(state), userId, isRead: false });
}

/** All who take part in a space, but for the one who did it. */
const others = ({ members }: Space, doer: number) =>
  members.filter(({ userId, status }) => status === 'PARTICIPATING' && userId !== doer).map(({ userId }) => userId);

const excerpt = (content: string) => plainText(content).trim().slice(0, 120).replaceAll('\n', '[n]');

export function tellOfPost(state: State, post: Post) {
  const { type, isEmergency, authorId, spaceId, createdAt, index, id } = post;
  const space = spaceOf(state, spaceId);
  const kind = { Note: 'NEW_NOTE', Question: 'NEW_QUESTION', Feedback: 'NEW_REAL_FEEDBACK' } as const;
  tell(state, others(space, authorId), {
    kind: isEmergency ? 'URGENT_POST' : kind[type],
    who: post.nickname?.en ?? nameIn(state, space, authorId),
    spaceId,
    text: post.title || excerpt(post.content),
    target: { courseId: spaceId, postIndex: index, postId: id },
    createdAt,
  });
}

/** Tells everybody, or only those who have not completed it. */
export function tellOfContent(state: State, content: Content, isReminder = false) {
  const { id, spaceId, lecturerId, title, isNotificationEnabled, isVisibleForParticipants, createdAt } = content;
  const space = spaceOf(state, spaceId);
  const kind = {
    NOTE: 'NOTE_START',
    URL: 'URL_START',
    VOD: 'VOD_START',
    QUIZ: 'QUIZ_VISIBLE_START',
    ZOOM_EXTERNAL: 'LIVE_SESSION_START_V2',
  } as const;
  if ((!isNotificationEnabled && !isReminder) || !isVisibleForParticipants) return;
  const readers = others(space, lecturerId).filter((userId = 0) => !isReminder || !completedAt(content, userId));
  tell(state, readers, {
    kind: kind[kindOf(content)],
    who: nameIn(state, space, lecturerId),
    spaceId,
    text: title,
    target: { courseId: spaceId, lectureId: id },
    createdAt,
  });
}

export function tellOfSurvey(state: State, { id, spaceId, authorId, title, openedAt }: Survey) {
  const space = spaceOf(state, spaceId);
  if (!openedAt) return;
  tell(state, others(space, authorId), {
    kind: 'OPEN_SURVEY_NEW_TO_PARTICIPANTS',
    who: nameIn(state, space, authorId),
    spaceId,
    text: title,
    target: { courseId: spaceId, surveyId: id },
    createdAt: openedAt,
  });
}

/** Tells those who wait for an answer, unless they have silenced the post. */
export function tellOfChat(state: State, post: Post, chat: Chat, readers = [post.authorId], roomId?: number) {
  const space = spaceOf(state, post.spaceId);
  tell(
    state,
    readers.filter((userId) => userId !== chat.authorId && !post.mutedBy.has(userId)),
    {
      kind: roomId ? 'NEW_FEEDBACK_ANSWER' : 'NEW_ANSWER_IN_MY_POST',
      who: chat.nickname?.en ?? nameIn(state, space, chat.authorId),
      spaceId: space.id,
      text: excerpt(chat.content),
      target: { courseId: space.id, postIndex: post.index, postId: post.id, roomId },
      createdAt: chat.createdAt,
    },
  );
}

export function tellOfReaction(state: State, post: Post, reaction: Reaction, me: Account, createdAt: Date) {
  const kind = { clap: 'CLAP', curious: 'CURIOUS', interest: 'INTERESTED' } as const;
  const space = spaceOf(state, post.spaceId);
  if (post.authorId === me.id) return;
  tell(state, [post.authorId], {
    kind: kind[reaction],
    who: nameIn(state, space, me.id),
    spaceId: space.id,
    text: post.title || excerpt(post.content),
    target: { courseId: space.id, postIndex: post.index, postId: post.id },
    createdAt,
  });
}

export function tellOfInvitation(state: State, space: Space, invited: SpaceMember, inviterId: number, createdAt: Date) {
  tell(state, [invited.userId], {
    kind: 'COURSE_INVITATION',
    who: nameIn(state, space, inviterId),
    spaceId: space.id,
    text: '',
    target: { courseId: space.id, instituteId: space.instituteId },
    createdAt,
  });
}

/** An answered invitation asks nothing more. */
export function forgetInvitation(state: State, space: Space, me: Account) {
  state.notices = state.notices.filter(
    ({ kind, spaceId, userId }) => kind !== 'COURSE_INVITATION' || spaceId !== space.id || userId !== me.id,
  );
}

/** Invitations show in every organisation: whoever is invited may not belong to theirs yet. */
export const noticesFor = (state: State, me: Account, instituteId?: number) =>
  state.notices.filter(
    ({ userId, kind, spaceId }) =>
      userId === me.id &&
      (!instituteId ||
        kind === 'COURSE_INVITATION' ||
        state.spaces.some((space) => space.id === spaceId && space.instituteId === instituteId)),
  );
