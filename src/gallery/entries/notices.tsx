import { Text } from 'react-native';

import { DialogA, ModalA, ModalB } from '../../components/LightDesign';
import { picture } from '../../pictures';
import { RootViewManager } from '../../services/overlays/RootViewManager';
import { narrow } from '../entry';
import { long, opens } from '../overlaid';
import { say } from '../say';

const press = () => {};
const hour = 3_600_000;

const question = {
  title: say('Delete the space?', '공간을 삭제할까요?'),
  content: long,
  additionalContent: long,
  emojiSource: picture('ILLUSTRATIONS_BLANK_DASHBOARD'),
  confirmText: say('Delete', '삭제'),
  cancelText: say('Cancel', '취소'),
};

export const notices = {
  NewBasicAlert: narrow({
    message: opens(() => RootViewManager.showBasicAlert({ alertMessage: long })),
    question: opens(() => RootViewManager.showBasicAlert({ alertMessage: long, isConfirmAlert: true })),
    'too long': opens(() => RootViewManager.showBasicAlert({ alertMessage: long.repeat(12) })),
    children: opens(() =>
      RootViewManager.showBasicAlertWithChildren({
        alertTitle: say('Space code', '공간 코드'),
        children: <Text>{long}</Text>,
        cancelText: say('Later', '나중에'),
      }),
    ),
  }),
  'Light dialogs': narrow({
    ModalA: opens(() => RootViewManager.showRootView(<ModalA {...question} />)),
    ModalB: opens(() =>
      RootViewManager.showRootView(
        <ModalB
          dataSource={{
            ...question,
            content: [long, long],
            behaviorGroup: [{ src: picture('IC_NAVIGATION_CLOSE') }],
          }}
          delegate={{ onPressConfirm: press }}
        />,
      ),
    ),
    DialogA: opens(() =>
      RootViewManager.showRootView(
        <DialogA {...question} source={question.emojiSource} buttons={[{ type: 'B', size: 'medium', text: 'OK' }]} />,
      ),
    ),
  }),
  NewActionSheet: narrow({
    rows: opens(() =>
      RootViewManager.showActionSheet({
        headerText: say('Post', '게시글'),
        labelList: [say('Note', '노트'), say('Share', '공유'), say('Delete', '삭제'), say('Something else', '그 밖에')],
        actionList: [press, press, press, press],
      }),
    ),
  }),
  Service: narrow({
    'welcome back': opens(() =>
      RootViewManager.showRootView({ name: 'welcomeBack', props: { title: say('Hello', '안녕'), content: long } }),
    ),
    'early start': opens(() => RootViewManager.showPreZoomStartDialog('about:blank', press)),
    'must update': opens(RootViewManager.showMandatoryUpdateDialog),
    'may update': opens(RootViewManager.showOptionalUpdateDialog),
    maintenance: opens(() => RootViewManager.showRootView({ name: 'underMaintenance', props: {} })),
    'shut down': opens(() =>
      RootViewManager.showRootPersistentView({
        name: 'shutDown',
        props: {
          shutdownData: {
            start: new Date(0),
            end: new Date(5 * hour),
            shutDownNote: {
              title: { en: 'We are moving', ko: '서버를 옮겨요' },
              description: { en: long, ko: long },
            },
          },
        },
      }),
    ),
  }),
};
