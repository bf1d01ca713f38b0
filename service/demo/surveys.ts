import type { SurveyAnswerType, SurveyStatus } from '../../src/wire/spaces';
import type { Space, Survey } from '../state';
import { lastDay } from './school';

const DAY = 86_400_000;

interface Sketch {
  title: string;
  content: string;
  status: SurveyStatus;
  isAnonymous?: boolean;
  questions: [title: string, type: SurveyAnswerType, ...choices: string[]][];
}

const korean: Sketch[] = [
  {
    title: '수업 속도는 어떤가요?',
    content: '이름은 남지 않습니다. 편하게 답해 주세요.',
    status: 'PROCEEDING',
    isAnonymous: true,
    questions: [
      ['요즘 수업 속도는', 'SELECT', '조금 느려요', '딱 좋아요', '조금 빨라요'],
      ['더 하고 싶은 활동을 모두 골라 주세요', 'MULTI_SELECT', '실험', '토론', '문제 풀이', '영상'],
      ['선생님께 하고 싶은 말', 'TEXT'],
    ],
  },
  {
    title: '체험 학습 장소 정하기',
    content: '5월에 갈 곳을 함께 정해요.',
    status: 'PROCEEDING',
    questions: [['어디로 갈까요?', 'SELECT', '과학관', '천문대', '수력 발전소']],
  },
  {
    title: '발표 순서',
    content: '발표하고 싶은 주를 알려 주세요.',
    status: 'CLOSED',
    questions: [['몇째 주가 좋은가요?', 'SELECT', '첫째 주', '둘째 주']],
  },
  {
    title: '학기 말 설문',
    content: '',
    status: 'WRITING',
    questions: [['이번 학기에 가장 기억에 남는 수업은?', 'TEXT']],
  },
];

const english: Sketch[] = [
  {
    title: 'How is our pace?',
    content: 'Nobody sees your name. Say what you think.',
    status: 'PROCEEDING',
    isAnonymous: true,
    questions: [
      ['These days we are', 'SELECT', 'a little slow', 'just right', 'a little fast'],
      ['What would you like more of?', 'MULTI_SELECT', 'Projects', 'Discussions', 'Exercises', 'Videos'],
      ['Anything else?', 'TEXT'],
    ],
  },
  {
    title: 'Ideas for next month',
    content: '',
    status: 'WRITING',
    questions: [['What should we do next?', 'TEXT']],
  },
];

export const writeSurveys = (spaces: Space[], now: Date): Survey[] =>
  spaces.flatMap((space) =>
    (space.mainLanguage === 'ko' ? korean : english).map((sketch, place) =>
      writeSurvey(space, sketch, place + 1, lastDay(space, now)),
    ),
  );

function writeSurvey({ id: spaceId, members }: Space, sketch: Sketch, index: number, now: Date): Survey {
  const { title, content, status, isAnonymous = false } = sketch;
  const isPublished = status !== 'WRITING';
  const updatedAt = new Date(now.getTime() - index * 2 * DAY);
  const questions = sketch.questions.map(([question, answerType, ...choices], place) => ({
    id: place + 1,
    title: question,
    required: place === 0,
    answerType,
    attachments: [],
    choiceItems: choices.map((text, number) => ({ id: (place + 1) * 10 + number, text, imageUrl: null })),
  }));
  // Some have answered by now; those who can sign in have not.
  const answerers = isPublished
    ? members.filter(({ userId = 0, isOwner }) => userId > 3 && userId % 3 === 0 && !isOwner)
    : [];
  const answersOf = (userId: number) =>
    questions.map(({ id: questionId, choiceItems }) =>
      choiceItems.length > 0
        ? { questionId, choiceItemIds: [choiceItems[userId % choiceItems.length]!.id] }
        : { questionId, textAnswer: '👍' },
    );
  return {
    id: spaceId * 100 + index,
    spaceId,
    index: isPublished ? index : null,
    status,
    title,
    content,
    attachments: [],
    isAnonymous,
    permission: 'VIEW_TOGETHER',
    authorId: members.find(({ isOwner }) => isOwner)?.userId ?? 1,
    questions,
    submissions: new Map(
      answerers.map(({ userId = 0 }) => [
        userId,
        { answers: answersOf(userId), submittedAt: new Date(updatedAt.getTime() + userId * 3_600_000) },
      ]),
    ),
    openedAt: isPublished ? updatedAt : null,
    closedAt: status === 'CLOSED' ? new Date(now.getTime() - DAY) : null,
    updatedAt,
  };
}
