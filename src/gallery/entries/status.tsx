import { useState, type ReactNode } from 'react';
import { View } from 'react-native';

import { BadgeA, ProgressBarA, ProgressBarB } from '../../components/LightDesign';
import {
  Banner,
  Blank,
  CodeBlock,
  icon,
  Skeleton,
  Spinner,
  SpinnerScreen,
  SwitchA,
} from '../../components/QuorvelDesign';
import { ContentSkeleton } from '../../components/shared/contents/ContentSkeleton';
import { narrow, wide } from '../entry';
import { say } from '../say';

const box = (height: number, element: ReactNode) => <View style={{ height }}>{element}</View>;
const bell = { src: icon('bell', { color: '#ffffff' }), size: 'small' } as const;

function Turning({ disabled = false }) {
  const [isOn, setIsOn] = useState(false);
  return (
    <SwitchA
      accessibilityLabel="Urgent"
      isToggled={isOn}
      onPressToggle={() => setIsOn(!isOn)}
      width={45}
      height={24}
      circleWidth={18}
      disabled={disabled}
    />
  );
}

const ends = { begin: 0, end: 100 };

const badges = {
  DURATION: say('10 min', '10분'),
  SCHEDULED: say('Scheduled', '예정'),
  ZOOM: 'Zoom',
  INCORRECT: say('Wrong', '오답'),
  CORRECT: say('Right', '정답'),
  CONTENT_STATE_ON_AIR: say('On air', '진행 중'),
  CONTENT_STATE_DELAYING: say('Late', '지연'),
  ROLE_ADMIN: say('Admin', '관리자'),
  ROLE_INSTITUTE_ADMIN: say('Organisation', '기관'),
} as const;
type Kind = keyof typeof badges;

export const status = {
  Spinner: wide({ plain: box(80, <Spinner />), screen: box(120, <SpinnerScreen />) }),
  Skeleton: wide({
    line: <Skeleton style={{ width: 200, height: 16, borderRadius: 4 }} />,
    card: <Skeleton style={{ height: 80, borderRadius: 12, marginHorizontal: 16 }} backgroundColor="#f7f8f9" />,
  }),
  ContentSkeleton: wide({
    quiz: box(370, <ContentSkeleton.Quiz isAdmin={false} />),
    note: box(400, <ContentSkeleton.Note isAdmin />),
  }),
  Blank: wide({
    full: box(
      420,
      <Blank
        title={say('Nothing here yet', '아직 아무것도 없어요')}
        subTitle_1={say("Let's create a Space and start interacting!", '공간을 만들고 소통을 시작해 보세요!')}
        subTitle_2={say('Ask your admin for a code.', '관리자에게 코드를 요청하세요.')}
        buttons={[
          { type: 'A', size: 'medium', text: say('Create Space', '공간 만들기'), isFullWidthBtn: true },
          { type: 'B', size: 'medium', text: say('Join', '참여'), hasBorder: true },
        ]}
      />,
    ),
    'sub title': box(220, <Blank subTitle_1={say('There are no active spaces', '활동 중인 공간이 없어요')} />),
  }),
  Banner: wide({
    plain: <Banner title={say('Urgent post', '긴급 글')} icons={[bell]} backgroundColor="#ff3d62" margin={16} />,
    'three icons': (
      <Banner
        title={{ value: say('Urgent post', '긴급 글') }}
        icons={[bell, { ...bell, src: icon('pin') }, { ...bell, position: 'right' }]}
        backgroundColor="#bf5af2"
      />
    ),
  }),
  BadgeA: narrow({
    ...Object.fromEntries(
      Object.entries(badges).map(([type, text]) => [type, <BadgeA key={type} type={type as Kind} text={text} />]),
    ),
    inactive: <BadgeA type="ZOOM" text="Zoom" inactive />,
    icon: <BadgeA text={{ value: 'VOD', color: '#3545ee' }} icon={{ src: icon('vod'), size: 'small' }} />,
  }),
  ProgressBarA: wide({
    plain: <ProgressBarA percentage={40} subtext="4 / 10" displayText={ends} />,
    ...Object.fromEntries(
      [25, 50, 75, 100].map((part) => [
        `read ${part}`,
        <ProgressBarA key={part} type="read" percentage={part} displayText={ends} />,
      ]),
    ),
  }),
  ProgressBarB: wide({
    none: <ProgressBarB displayText={ends} />,
    'under way': <ProgressBarB percentage={40} displayText={ends} />,
    done: <ProgressBarB percentage={100} displayText={ends} />,
  }),
  CodeBlock: wide({
    lines: <CodeBlock codeString={'for (const name of names)\n  greet(name);'} margin={{ marginTop: 12 }} />,
    coloured: <CodeBlock codeString="greet('Jane');" style={{ backgroundColor: '#eff0f3', textColor: '#232427' }} />,
  }),
  SwitchA: narrow({ free: <Turning />, disabled: <Turning disabled /> }),
};
