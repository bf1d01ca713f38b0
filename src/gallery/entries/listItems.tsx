import * as Light from '../../components/LightDesign';
import * as Older from '../../components/LightDesign/olderRows';
import { icon } from '../../components/QuorvelDesign';
import { picture } from '../../pictures';
import { wide } from '../entry';
import { say } from '../say';

const person = { profilePath: '7', label1: { value: say('Jane Doe', '김하나') } };
const role = { value: say('Participant', '참여자') };
const long = {
  value: say('Maximiliana Featherstonehaugh-Smythe of Example', '아주아주 긴 이름을 가진 사람의 이름을 여기에'),
};
const press = () => {};
const english = say('English', '영어');
const small = { size: 'small', textColor: 'secondary' } as const;

export const listItems = {
  ListItemA: wide({
    selected: (
      <Light.ListItemA title={english} state="selected" choice={{ kind: 'radio', isOn: true }} onPress={press} />
    ),
    normal: <Light.ListItemA title={english} choice={{ kind: 'radio', isOn: false }} onPress={press} />,
    disabled: (
      <Light.ListItemA title={english} state="disabled" choice={{ kind: 'checkbox', isOn: true }} onPress={press} />
    ),
    'disabled radio': (
      <Light.ListItemA title={english} state="disabled" choice={{ kind: 'radio', isOn: true }} onPress={press} />
    ),
    'left icons': (
      <Light.ListItemA
        size="medium"
        title={long}
        subTitle={role}
        icons={[{ src: icon('bell') }, { src: icon('gear') }]}
        onPress={press}
      />
    ),
    button: <Light.ListItemA title={english} rightBtnProps={{ size: 'medium', text: say('Change', '변경') }} />,
  }),
  ChoiceRow: wide({
    on: (
      <Light.ChoiceRow kind="radio" isOn onPress={press}>
        <Light.SubtitleText1>{english}</Light.SubtitleText1>
      </Light.ChoiceRow>
    ),
    off: (
      <Light.ChoiceRow kind="checkbox" isOn={false} onPress={press}>
        <Light.SubtitleText1>{english}</Light.SubtitleText1>
      </Light.ChoiceRow>
    ),
  }),
  ListItemF: wide({
    on: <Light.ListItemF title={say('Push notifications', '푸시 알림')} isToggled />,
    description: (
      <Light.ListItemF
        title={say('Marketing', '마케팅')}
        description={say(
          'News about products and events, at most twice a month.',
          '새 소식과 행사를 한 달에 두 번까지 알려 드려요.',
        )}
      />
    ),
  }),
  ListItemG: wide({
    'not started': <Light.ListItemG {...person} label2={role} size="xlarge" completedAt="NOT_COMPLETED" />,
    'under way': <Light.ListItemG {...person} label1={long} label2={role} completedAt="NOT_COMPLETED" progress={40} />,
    completed: <Light.ListItemG {...person} completedAt="2024-03-05T09:07:00" score="8 / 10" onPress={press} />,
    activities: <Light.ListItemG {...person} activities={{ chatCount: 3, clapCount: 12, curiousCount: 0 }} />,
  }),
  ListItemH: wide({
    new: (
      <Light.ListItemH
        args={1}
        showRedDot
        title={{
          text: say('Jane Doe commented on your post.', '김하나 님이 회원님의 글에 댓글을 남겼습니다.'),
          highlight: [person.label1.value],
        }}
        subtitle={[{ value: say('Morning class • 3 min ago', '아침 수업 • 3분 전') }]}
        description={{
          text: [say('What a good question! Let me explain.', '좋은 질문이에요! 제가 설명해 드릴게요.')],
        }}
        icons={[
          { src: picture('IC_NOTIFICATION_CENTER_COMMENT_XLARGE'), size: 'xlarge', shape: 'circle' },
          { src: '3', size: 'medium' },
        ]}
        onPress={press}
        onPressMoreBehavior={press}
      />
    ),
    invitation: (
      <Light.ListItemH
        args={1}
        state="selected"
        title={{ text: say('You are invited to Morning class.', '아침 수업에 초대되었습니다.') }}
        icons={[{ src: picture('IC_NOTIFICATION_CENTER_QUORVEL_XLARGE'), size: 'xlarge', shape: 'circle' }]}
        buttons={[
          { ...small, text: say('Decline', '거절'), eventType: 'decline', onPress: press },
          { size: 'small', text: say('Accept', '수락'), eventType: 'accept', onPress: press },
        ]}
      />
    ),
  }),
  'ListItemI and J': wide({
    talk: <Light.ListItemI {...person} label2={role} label3={{ value: '09:07' }} caption={long} hasNewChat />,
    'not started': <Light.ListItemJ {...person} label2={role} progress={0} />,
    'under way': <Light.ListItemJ {...person} label2={role} progress={50} />,
    completed: <Light.ListItemJ {...person} label2={role} progress={100} completedAt="2024-03-05T09:07:00" />,
  }),
  'Older rows': wide({
    A: <Older.ListItemA imgSource={picture('IC_EMPTY_USER')} text={english} onPress={press} />,
    B: (
      <Older.ListItemB
        imgSource={picture('IC_EMPTY_USER')}
        text={english}
        buttonText={say('Change', '변경')}
        buttonTextColor="#3545ee"
        onPress={press}
      />
    ),
    C: <Older.ListItemC profileImagePath="7" name={person.label1.value} email="name@example.com" />,
    D: (
      <Older.ListItemD
        imgSource={picture('IC_EMPTY_USER')}
        text={say('No host accounts yet.', '아직 호스트 계정이 없습니다.')}
      />
    ),
  }),
};
