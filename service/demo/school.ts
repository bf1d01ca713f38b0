import type { Language } from '../../src/wire/accounts';
import { fullName } from '../school/members';
import type { Institute, Space, SpaceMember } from '../state';
import { people } from './people';

const DAY = 86_400_000;

const inBoth = (ko: string, en: string) => [
  { language: 'ko' as const, name: ko },
  { language: 'en' as const, name: en },
];

const range = (first: number, last: number) => Array.from({ length: last - first + 1 }, (_, index) => first + index);

const institutes: (Omit<Institute, 'members' | 'isCodeActive' | 'isExpired'> & { owner: number; people: number[] })[] =
  [
    {
      id: 1,
      alias: 'hanbit',
      type: 'HIGH_SCHOOL',
      plan: 'PREMIUM',
      premiumCode: 'HANBIT27',
      useCoursework: true,
      translations: inBoth('한빛고등학교', 'Hanbit High School'),
      logoUrl: 'demo/logos/hanbit',
      owner: 1,
      people: [2, ...range(4, 30)],
    },
    {
      id: 2,
      alias: 'riverside',
      type: 'ACADEMY',
      plan: 'FREE',
      premiumCode: 'RIVER001',
      useCoursework: false,
      translations: inBoth('강변 배움터', 'Riverside Learning Studio'),
      logoUrl: 'demo/logos/riverside',
      owner: 6,
      people: [2, ...range(24, 40)],
    },
  ];

interface SpaceSketch extends Pick<Space, 'id' | 'instituteId' | 'plan' | 'mainLanguage'> {
  names: [ko: string, en: string];
  logo: string;
  owner: number;
  admins: number[];
  participants: number[];
  /** Those who have not answered their invitation. */
  invited: number[];
  /** First those of tasks and questions, then one for each matter. */
  tags: string[];
  links: [title: string, link: string][];
  isInactive?: boolean;
  isCocreateActive?: boolean;
}

/** Person 1 administrates, person 2 takes part, person 3 has not joined anything yet. */
const spaces: SpaceSketch[] = [
  {
    id: 1,
    instituteId: 1,
    names: ['물리학 I: 운동과 에너지', 'Physics I: Motion and Energy'],
    logo: 'physics',
    mainLanguage: 'ko',
    plan: 'PREMIUM',
    owner: 1,
    admins: [5],
    participants: [2, 4, ...range(7, 28)],
    invited: [29, 30],
    tags: ['과제', '질문', '역학', '에너지', '열', '현대 물리'],
    links: [
      ['실험 보고서 양식', 'https://example.com/forms/lab-report'],
      ['한 주 시간표', 'https://example.com/timetable'],
    ],
  },
  {
    id: 2,
    instituteId: 1,
    names: ['웹 프로그래밍 스튜디오', 'Web Programming Studio'],
    logo: 'web',
    mainLanguage: 'en',
    plan: 'PREMIUM',
    owner: 8,
    admins: [1],
    participants: [2, ...range(9, 20)],
    invited: [21],
    tags: ['Tasks', 'Help', 'HTML & CSS', 'JavaScript', 'Projects'],
    links: [['Studio handbook', 'https://example.com/studio']],
    isCocreateActive: true,
  },
  {
    id: 3,
    instituteId: 1,
    names: ['화학 I: 지난 학기', 'Chemistry I: Last Term'],
    logo: 'chemistry',
    mainLanguage: 'ko',
    plan: 'PREMIUM',
    owner: 1,
    admins: [],
    participants: [2, ...range(4, 24)],
    invited: [],
    tags: ['과제', '질문', '양적 관계', '산과 염기'],
    links: [],
    isInactive: true,
  },
  {
    id: 4,
    instituteId: 2,
    names: ['생활 영어 클럽', 'Everyday English Club'],
    logo: 'english',
    mainLanguage: 'en',
    plan: 'BASIC',
    owner: 6,
    admins: [26],
    participants: [2, ...range(27, 40)],
    invited: [],
    tags: ['Tasks', 'Questions', 'Conversation', 'Grammar', 'Writing', 'Words'],
    links: [['Pronunciation guide', 'https://example.com/pronunciation']],
  },
  {
    id: 5,
    instituteId: 2,
    names: ['주말 도시 생태 탐사', 'Weekend Urban Ecology'],
    logo: 'ecology',
    mainLanguage: 'ko',
    plan: 'BASIC',
    owner: 6,
    admins: [],
    participants: range(24, 36),
    invited: [1, 2],
    tags: ['과제', '질문', '새', '식물', '물속 생물', '곤충'],
    links: [],
  },
];

/** Until when things happen in a space: today, or half a year ago where it has ended. */
export const lastDay = ({ isActive }: Space, now: Date) => (isActive ? now : new Date(now.getTime() - 180 * DAY));

const ownerOf = (id: number) => fullName(people[id - 1]!);

export function openInstitutes(): Institute[] {
  return institutes.map(({ owner, people: members, ...institute }) => ({
    ...institute,
    isCodeActive: true,
    isExpired: false,
    members: [owner, ...members].map((userId) => ({
      id: institute.id * 1000 + userId,
      userId,
      roleType: userId === owner ? 'OWNER' : 'PARTICIPANT',
      displayName: fullName(people[userId - 1]!),
      pictureUrl: people[userId - 1]!.pictureUrl,
      message: '',
    })),
  }));
}

export function openSpaces(now: Date): Space[] {
  return spaces.map((sketch) => {
    const { id, names, logo, owner, admins, participants, invited, tags, links, isInactive = false, ...space } = sketch;
    const [adminRole, participantRole] = [id * 10 + 1, id * 10 + 2];
    const member = (userId: number, roleId: number, more?: Partial<SpaceMember>): SpaceMember => ({
      id: id * 1000 + userId,
      userId,
      email: people[userId - 1]!.email,
      roleId,
      isOwner: false,
      status: 'PARTICIPATING',
      hasSeenInvitation: true,
      visitedAt: new Date(now.getTime() - DAY),
      ...more,
    });
    return {
      isCocreateActive: false,
      ...space,
      id,
      isActive: !isInactive,
      isCourseworkActive: space.plan === 'PREMIUM',
      subLanguage: space.mainLanguage === 'ko' ? 'en' : 'ko',
      translations: inBoth(...names).map((name) => ({ ...name, representative: ownerOf(owner) })),
      logoUrl: `demo/logos/${logo}`,
      roles: [
        { id: adminRole, courseId: id, permission: 'ADMIN', translations: inBoth('선생님', 'Teacher') },
        { id: participantRole, courseId: id, permission: 'PARTICIPANT', translations: inBoth('학생', 'Student') },
      ],
      entryCodes: [
        { permission: 'ADMIN', code: `TEACH${id}`, isActive: true },
        { permission: 'PARTICIPANT', code: `LEARN${id}`, isActive: true },
      ],
      tags: tags.map((name, index) => ({
        id: id * 100 + index + 1,
        courseId: id,
        categoryIndex: index,
        translations: [{ name, language: space.mainLanguage as Language }],
      })),
      shortcuts: links.map(([title, link], index) => ({
        id: id * 100 + index + 1,
        type: 'LINK',
        spaceId: id,
        title,
        link,
        logoUrl: '',
        shortcutIndex: index,
      })),
      sections: (space.plan === 'PREMIUM' ? tags.slice(2) : []).map((title, index) => ({
        id: id * 100 + index + 1,
        title,
      })),
      lastPostIndex: 0,
      members: [
        member(owner, adminRole, { isOwner: true }),
        ...admins.map((userId) => member(userId, adminRole)),
        ...participants.map((userId) => member(userId, participantRole)),
        ...invited.map((userId) =>
          member(userId, participantRole, { status: 'WAITING', hasSeenInvitation: false, visitedAt: undefined }),
        ),
      ],
    };
  });
}
