import * as Flat from '../../components/FlatStyles';
import * as Light from '../../components/LightDesign';
import { Bar, icon, NavigationBar, TopBar, TransparentBar } from '../../components/QuorvelDesign';
import { picture } from '../../pictures';
import { wide } from '../entry';
import { say } from '../say';

const name = say('Morning class', '아침 수업');
const long = say(
  'Introduction to the history of the world and its people',
  '세계의 역사와 그 속에서 살아온 사람들을 처음 만나는 시간',
);
const press = () => {};
const actions = [
  { src: icon('magnifier'), onPress: press, accessibilityLabel: 'Search' },
  { src: icon('gear'), onPress: press, accessibilityLabel: 'Settings' },
];
const logo = picture('IMG_VISUAL_FREE_COURSE_LOGO_767x767');

export const bars = {
  Bar: wide({
    large: <Bar title={name} hasDivider />,
    small: <Bar size="small" title={long} actionGroup={actions} />,
    'no actions': <Bar title={long} actionGroup={[]} />,
  }),
  TransparentBar: wide(
    {
      title: <TransparentBar title={say('All Posts', '전체 글')} />,
      actions: <TransparentBar title={long} onPressTitle={press} actionGroup={actions} />,
    },
    '#f7f8f9',
  ),
  TopBar: wide({
    plain: <TopBar title={name} icon={logo} onPress={press} />,
    new: <TopBar title={long} icon={logo} onPress={press} hasNewBadge hasNavigationBackBtn />,
    disabled: <TopBar title={name} disabled />,
  }),
  NavigationBar: wide({
    back: <NavigationBar title={name} hasDivider />,
    close: <NavigationBar title={name} hasCloseBtn />,
    button: <NavigationBar title={long} rightBtnIcon={icon('threeDot')} rightBtnLabel="More" />,
  }),
  NavigationTitleBarA: wide({
    back: <Light.NavigationTitleBarA title={say('Log in', '로그인')} onPressNavigate={press} border />,
    icons: (
      <Light.NavigationTitleBarA
        title={name}
        behaviorGroup={actions.map((action) => ({ ...action, size: 'medium' }))}
      />
    ),
    text: (
      <Light.NavigationTitleBarA
        title={name}
        onPressNavigate={press}
        behaviorGroup={[{ value: say('Save', '저장'), bold: 'bold', color: 'primary', onPress: press }]}
      />
    ),
  }),
  SearchBar: wide({
    empty: (
      <Light.SearchBar
        attribute={{ containerStyle: { flexDirection: 'row', alignItems: 'center', height: 56 } }}
        delegate={{ onPressReturn: press, onPressCancel: press }}
      />
    ),
  }),
  NavigationSearchBar: wide({
    closed: (
      <Light.NavigationSearchBar
        attributes={{ isInputVisible: true, rightIconA: icon('magnifier'), rightIconB: icon('gear') }}
        delegate={{}}
      />
    ),
  }),
  TitleBar: wide({ title: <Flat.TitleBar text={name} />, 'sub title': <Flat.SubTitleBar text={name} /> }),
};
