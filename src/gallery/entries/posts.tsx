import { UserProfilePattern } from '../../components/shared/authors/UserProfilePattern';
import { PostAuthorRow } from '../../components/shared/posts/PostAuthorRow';
import { PostBody } from '../../components/shared/posts/PostBody';
import { SpaceListItem } from '../../components/shared/posts/SpaceListItem';
import { RootViewManager } from '../../services/overlays/RootViewManager';
import { toRichText } from '../../services/text/toRichText';
import type { PostResponseCommon } from '../../wire/records/posts';
import { narrow, wide } from '../entry';
import { long, opens } from '../overlaid';
import { say } from '../say';

const written = '2026-03-02T09:30:00.000Z';
const pictureAt = (index: number) => ({ url: `demo/pictures/${index}.jpg`, size: 240_000 });
const tag = (id: number, name: string) => ({
  id,
  courseId: 1,
  categoryIndex: id,
  translations: [{ name, language: 'ko' as const }],
});

const note: PostResponseCommon = {
  id: 1,
  index: 12,
  type: 'Note',
  title: say('What we saw at the lake', '호수에서 본 것'),
  content: toRichText(`${long} https://lake.example/map\nNo. 7`),
  tags: [tag(1, say('Field trip', '현장 학습')), tag(2, say('Biology', '생물'))],
  attachments: [],
  videos: [],
  author: {
    id: 5,
    displayName: say('Mina Park', '박미나'),
    pictureUrl: '3',
    email: 'mina@example.com',
    role: { permission: 'PARTICIPANT', translations: [{ name: say('Student', '학생'), language: 'ko' }] },
  },
  nickname: null,
  isAnonymous: false,
  isWrittenByInstituteAdmin: false,
  isDeletedUser: false,
  isInactiveUser: false,
  isRead: false,
  isTop: false,
  pinnedAt: null,
  isResolved: false,
  isEmergency: false,
  isAnonymousFeedback: false,
  permission: null,
  chatCount: 3,
  feedbackRoomCount: 4,
  clapCount: 1250,
  curiousCount: 2,
  interestCount: 8,
  hasMyClap: true,
  hasMyCurious: false,
  hasMyInterest: false,
  postNotificationSettingEnabled: true,
  createdAt: written,
  updatedAt: written,
};

const question: PostResponseCommon = {
  ...note,
  type: 'Question',
  title: null,
  content: JSON.stringify({
    ops: [
      { insert: `${say('Why does this hold?', '왜 그런가요?')}\nreturn a + b;` },
      { insert: '\n', attributes: { 'code-block': true } },
      { insert: { formula: '\\frac{a}{b} = \\sqrt{c}' } },
      { insert: { video: 'https://youtu.be/aqz-KE-bpKQ' } },
    ],
  }),
  author: null,
  isAnonymous: true,
  nickname: { id: 1, en: 'Curious Fox', ko: '궁금한 여우' },
  isTop: true,
  pinnedAt: written,
  isRead: true,
  attachments: [1, 2, 3, 4, 5].map(pictureAt),
  updatedAt: '2026-03-03T09:30:00.000Z',
};
const feedback: PostResponseCommon = {
  ...note,
  type: 'Feedback',
  isDeletedUser: true,
  videos: [{ id: 1, vimeoId: 1, thumbnail: 'demo/pictures/9.jpg', duration: 3909 }],
  attachments: [pictureAt(6), { url: 'demo/papers/plan.pdf', size: 45_000 }],
};

const delegate = { pressReaction: () => {}, pressThreeDotButton: () => {} };
const lake = { id: 1, name: say('Biology I', '생물 1'), logoUrl: 'demo/pictures/4.jpg' };

const card = (post: PostResponseCommon) => <SpaceListItem dataSource={post} delegate={delegate} />;

export const posts = {
  SpaceListItem: wide(
    {
      note: card(note),
      question: card(question),
      feedback: card(feedback),
      pinned: <SpaceListItem isPinned dataSource={note} delegate={delegate} />,
      'in the news': <SpaceListItem courseData={lake} dataSource={note} delegate={delegate} />,
    },
    '#eff0f3',
  ),
  PostBody: wide({
    question: <PostBody post={question} />,
    feedback: (
      <>
        <PostAuthorRow post={feedback} />
        <PostBody post={feedback} />
      </>
    ),
  }),
  UserProfilePattern: narrow({
    person: opens(() =>
      RootViewManager.showRootView(
        <UserProfilePattern
          dataSource={{
            name: note.author?.displayName,
            profilePath: '3',
            permission: 'ADMIN',
            roleName: say('Teacher', '선생님'),
            message: say('Here on Mondays', '월요일에 만나요'),
          }}
        />,
      ),
    ),
  }),
};
