import { Badge, Divider, icon, Menu, ProfileImage } from '../../components/QuorvelDesign';
import { picture } from '../../pictures';
import { narrow, wide } from '../entry';
import { say } from '../say';

const title = { value: say('Morning class', '아침 수업') };
const subTitle = { value: say('Admin 2 • Participant 31', '관리자 2 • 참여자 31') };
const logo = { src: picture('IMG_VISUAL_FREE_COURSE_LOGO_767x767'), shape: 'squircle' } as const;
const press = () => {};

export const rows = {
  Menu: wide({
    space: <Menu title={title} subTitle={subTitle} icon={logo} onPress={press} />,
    new: <Menu title={title} subTitle={subTitle} icon={logo} hasNewBadge onPress={press} />,
    selected: <Menu title={title} icon={logo} state="selected" hasNewBadge onPress={press} />,
    choice: <Menu title={title} choice={{ kind: 'radio', isOn: true }} onPress={press} />,
    small: <Menu size="small" title={title} icon={{ src: icon('gear') }} state="enabled" onPress={press} />,
    medium: <Menu size="medium" title={title} icon={{ src: icon('arrowRight'), position: 'right' }} onPress={press} />,
    button: (
      <Menu title={title} subTitle={subTitle} icon={logo} button={{ text: say('Join', '참여'), onPress: press }} />
    ),
    description: (
      <Menu
        title={title}
        description={{
          value: say('Everybody in the organisation may join this space.', '기관의 모든 구성원이 참여할 수 있습니다.'),
        }}
        button={{ text: say('Join', '참여'), onPress: press }}
      />
    ),
  }),
  Divider: wide({ plain: <Divider /> }),
  Badge: narrow({ N: <Badge text="N" />, 5: <Badge text={5} />, 42: <Badge text={42} />, 150: <Badge text={150} /> }),
  ProfileImage: narrow({
    default: <ProfileImage profilePath="7" />,
    deleted: <ProfileImage profilePath="deleted" radius={20} />,
    anonymous: <ProfileImage profilePath={picture('IC_COMMON_GRAY_ANONYMOUS_PROFILE_16x16')} isAnonymous radius={20} />,
  }),
};
