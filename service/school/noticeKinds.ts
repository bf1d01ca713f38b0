import type { NotificationCategory } from '../../src/wire/notifications';

interface Kind {
  category: NotificationCategory;
  icon: string;
  en: string;
  ko: string;
}

/** What happened, by the service's names; "{who}" stands for the person who did it. */
export const noticeKinds = {
  NEW_NOTE: { category: 'UPDATES', icon: 'note', en: '{who} wrote a post', ko: '{who}님이 게시글을 올렸어요' },
  NEW_QUESTION: { category: 'UPDATES', icon: 'question', en: '{who} has a question', ko: '{who}님이 질문했어요' },
  NEW_REAL_FEEDBACK: {
    category: 'UPDATES',
    icon: 'feedback',
    en: '{who} opened a feedback post',
    ko: '{who}님이 피드백을 열었어요',
  },
  URGENT_POST: {
    category: 'PRIORITY',
    icon: 'announcement',
    en: '{who} has something urgent',
    ko: '{who}님의 긴급 게시글',
  },
  NEW_ANSWER_IN_MY_POST: {
    category: 'ACTIVITY',
    icon: 'comment',
    en: '{who} commented on your post',
    ko: '{who}님이 내 게시글에 댓글을 남겼어요',
  },
  NEW_FEEDBACK_ANSWER: {
    category: 'ACTIVITY',
    icon: 'feedback',
    en: '{who} wrote in a feedback room',
    ko: '{who}님이 피드백 대화방에 글을 남겼어요',
  },
  CLAP: { category: 'ACTIVITY', icon: 'like', en: '{who} claps for your post', ko: '{who}님이 박수를 보냈어요' },
  CURIOUS: { category: 'ACTIVITY', icon: 'wonder', en: '{who} is curious too', ko: '{who}님도 궁금해해요' },
  INTERESTED: {
    category: 'ACTIVITY',
    icon: 'interest',
    en: '{who} finds your post interesting',
    ko: '{who}님이 내 게시글에 관심을 보였어요',
  },
  NOTE_START: { category: 'UPDATES', icon: 'note', en: '{who} added a note', ko: '{who}님이 노트를 추가했어요' },
  URL_START: { category: 'UPDATES', icon: 'note', en: '{who} added a link', ko: '{who}님이 링크를 추가했어요' },
  VOD_START: { category: 'UPDATES', icon: 'vod', en: '{who} added a video', ko: '{who}님이 동영상을 추가했어요' },
  QUIZ_VISIBLE_START: {
    category: 'PRIORITY',
    icon: 'question',
    en: '{who} has a quiz for you',
    ko: '{who}님이 퀴즈를 냈어요',
  },
  LIVE_SESSION_START_V2: {
    category: 'PRIORITY',
    icon: 'live_session',
    en: '{who} plans a live session',
    ko: '{who}님의 실시간 강의가 예정되어 있어요',
  },
  OPEN_SURVEY_NEW_TO_PARTICIPANTS: {
    category: 'PRIORITY',
    icon: 'survey',
    en: '{who} asks for your opinion',
    ko: '{who}님이 설문을 열었어요',
  },
  COURSE_INVITATION: {
    category: 'PRIORITY',
    icon: 'announcement',
    en: '{who} invites you to a space',
    ko: '{who}님이 공간에 초대했어요',
  },
} satisfies Record<string, Kind>;
export type NoticeKind = keyof typeof noticeKinds;
