import type { NotificationCategory } from '../../src/wire/notifications';

type Kind = [category: NotificationCategory, icon: string, en: string, ko: string];

/** What happened, by the service's names; "{who}" stands for the person who did it. */
export const noticeKinds = {
  NEW_NOTE: ['UPDATES', 'note', '{who} wrote a post', '{who}님이 게시글을 올렸어요'],
  NEW_QUESTION: ['UPDATES', 'question', '{who} has a question', '{who}님이 질문했어요'],
  NEW_REAL_FEEDBACK: ['UPDATES', 'feedback', '{who} opened a feedback post', '{who}님이 피드백을 열었어요'],
  URGENT_POST: ['PRIORITY', 'announcement', '{who} has something urgent', '{who}님의 긴급 게시글'],
  NEW_ANSWER_IN_MY_POST: [
    'ACTIVITY',
    'comment',
    '{who} commented on your post',
    '{who}님이 내 게시글에 댓글을 남겼어요',
  ],
  NEW_FEEDBACK_ANSWER: [
    'ACTIVITY',
    'feedback',
    '{who} wrote in a feedback room',
    '{who}님이 피드백 대화방에 글을 남겼어요',
  ],
  CLAP: ['ACTIVITY', 'like', '{who} claps for your post', '{who}님이 박수를 보냈어요'],
  CURIOUS: ['ACTIVITY', 'wonder', '{who} is curious too', '{who}님도 궁금해해요'],
  INTERESTED: ['ACTIVITY', 'interest', '{who} finds your post interesting', '{who}님이 내 게시글에 관심을 보였어요'],
  NOTE_START: ['UPDATES', 'note', '{who} added a note', '{who}님이 노트를 추가했어요'],
  URL_START: ['UPDATES', 'note', '{who} added a link', '{who}님이 링크를 추가했어요'],
  VOD_START: ['UPDATES', 'vod', '{who} added a video', '{who}님이 동영상을 추가했어요'],
  QUIZ_VISIBLE_START: ['PRIORITY', 'question', '{who} has a quiz for you', '{who}님이 퀴즈를 냈어요'],
  LIVE_SESSION_START_V2: [
    'PRIORITY',
    'live_session',
    '{who} plans a live session',
    '{who}님의 실시간 강의가 예정되어 있어요',
  ],
  OPEN_SURVEY_NEW_TO_PARTICIPANTS: ['PRIORITY', 'survey', '{who} asks for your opinion', '{who}님이 설문을 열었어요'],
  COURSE_INVITATION: ['PRIORITY', 'announcement', '{who} invites you to a space', '{who}님이 공간에 초대했어요'],
} satisfies Record<string, Kind>;
export type NoticeKind = keyof typeof noticeKinds;

export const categoryOf = (kind: NoticeKind): NotificationCategory => noticeKinds[kind][0];
