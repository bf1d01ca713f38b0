import type { PostType } from '../../src/wire/posts';
import type { Lesson } from './lessons';

/** One kind of post that every lesson gets. */
export interface Form {
  by: 'teacher' | 'student';
  type?: PostType;
  isAnonymous?: boolean;
  title?: (lesson: Lesson) => string;
  text: (lesson: Lesson) => string;
  /** What the other side answers first; small talk follows. */
  answer?: (lesson: Lesson) => string;
  pictures?: number;
  paper?: string;
}

const korean: Form[] = [
  { by: 'teacher', title: ({ name }) => `오늘 배운 것: ${name}`, text: ({ idea }) => idea, pictures: 1 },
  { by: 'student', type: 'Question', text: ({ ask }) => ask, answer: ({ answer }) => answer },
  {
    by: 'teacher',
    title: ({ name }) => `과제: ${name}`,
    text: ({ task }) => `${task}\n금요일 수업 전까지 댓글로 올려 주세요.`,
    paper: '활동지.pdf',
  },
  {
    by: 'student',
    title: ({ name }) => `${name} 필기 공유합니다`,
    text: () => '빠진 내용이 있으면 댓글로 알려 주세요. 마지막 장은 글씨가 조금 흐려요.',
    answer: () => '정리가 정말 깔끔하네요. 색깔로 구분한 점이 특히 좋습니다.',
    pictures: 4,
  },
  { by: 'teacher', title: ({ name }) => `자주 하는 실수: ${name}`, text: ({ slip }) => slip },
  {
    by: 'student',
    type: 'Question',
    isAnonymous: true,
    title: ({ name }) => `${name}, 저만 어려운가요?`,
    text: () => '수업 때는 알 것 같았는데 혼자 풀면 막혀요. 어디부터 다시 보면 좋을까요?',
    answer: ({ slip }) => `많이들 그래요. 이것부터 확인해 보세요. ${slip}`,
  },
  {
    by: 'teacher',
    type: 'Feedback',
    title: ({ name }) => `${name} 풀이 피드백`,
    text: () => '풀이 과정을 사진이나 글로 보내 주세요. 한 사람씩 답해 드립니다.',
  },
  {
    by: 'student',
    title: () => '같이 공부할 사람 있나요?',
    text: ({ name }) => `목요일 방과 후에 도서관에서 ${name} 문제를 같이 풀어요. 네 명까지 자리 잡아 둘게요.`,
  },
  {
    by: 'teacher',
    title: ({ name }) => `더 알아보기: ${name}`,
    text: () =>
      '5분이면 읽을 수 있는 글입니다. 읽고 가장 놀라웠던 점을 한 줄로 남겨 주세요.\nhttps://example.com/articles/today',
  },
  {
    by: 'student',
    text: ({ name }) => `${name} 수업에서 찍은 사진이에요. 다들 표정이 진지하네요 😄`,
    pictures: 3,
  },
];

const english: Form[] = [
  { by: 'teacher', title: ({ name }) => `Today: ${name}`, text: ({ idea }) => idea, pictures: 1 },
  { by: 'student', type: 'Question', text: ({ ask }) => ask, answer: ({ answer }) => answer },
  {
    by: 'teacher',
    title: ({ name }) => `Your task: ${name}`,
    text: ({ task }) => `${task}\nPost it below before Friday's lesson.`,
    paper: 'worksheet.pdf',
  },
  {
    by: 'student',
    title: ({ name }) => `My notes on ${name.toLowerCase()}`,
    text: () => 'Tell me if something is missing. The last page is a little blurred, sorry.',
    answer: () => 'These are very clear. I like how you kept the examples apart.',
    pictures: 4,
  },
  { by: 'teacher', title: ({ name }) => `A common slip: ${name}`, text: ({ slip }) => slip },
  {
    by: 'student',
    type: 'Question',
    isAnonymous: true,
    title: ({ name }) => `${name}: is it only me?`,
    text: () => 'In class it all made sense, at home I get stuck. Where would you start again?',
    answer: ({ slip }) => `You are in good company. Check this first: ${slip}`,
  },
  {
    by: 'teacher',
    type: 'Feedback',
    title: ({ name }) => `Feedback on ${name.toLowerCase()}`,
    text: () => 'Send me what you have so far, finished or not. Everybody gets an answer of their own.',
  },
  {
    by: 'student',
    title: () => 'Anybody up for a study group?',
    text: ({ name }) => `Thursday after school in the library, one hour on "${name}". I keep four seats.`,
  },
  {
    by: 'teacher',
    title: ({ name }) => `To read: ${name}`,
    text: () => 'Five minutes, promised. Leave one line on what surprised you.\nhttps://example.com/articles/today',
  },
  { by: 'student', text: ({ name }) => `Pictures from our lesson on ${name.toLowerCase()} 😄`, pictures: 3 },
];

export const forms = { ko: korean, en: english };

/** Said under any post. */
export const smallTalk = {
  ko: [
    '감사합니다, 이제 이해했어요!',
    '저도 같은 부분이 궁금했어요.',
    '내일 수업에서 한 번 더 볼 수 있을까요?',
    '사진도 같이 올려 주시면 좋겠어요.',
    '시험 범위에 들어가나요?',
    '저 참여할게요 🙋',
    '예시가 정말 쉬워요.',
    '도서관 2층에 관련 책이 있어요.',
    '방금 해 봤는데 정말 되네요!',
  ],
  en: [
    'Thanks, now I get it!',
    'I was wondering about the same thing.',
    'Could we look at this again tomorrow?',
    'A picture would help me a lot.',
    'Will this be in the test?',
    'Count me in 🙋',
    'The example made it easy.',
    'There is a good book on this in the library, second floor.',
    'Just tried it, and it really works!',
  ],
};
