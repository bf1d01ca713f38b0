import { useRef } from 'react';
import { Text } from 'react-native';

import { BottomSheetWrapperA, type BottomSheetHandle } from '../../components/LightDesign';
import {
  ActionSheet,
  ButtonA,
  Dialog,
  DialogDropdown,
  icon,
  Menu,
  type ActionSheetSection,
  type DialogProps,
  type IconName,
  type MenuProps,
} from '../../components/QuorvelDesign';
import { RootViewManager } from '../../services/overlays/RootViewManager';
import type { ToastOptions } from '../../services/overlays/types';
import { narrow } from '../entry';
import { long, opens } from '../overlaid';
import { say } from '../say';

const toast = (options: Partial<ToastOptions>) =>
  opens(() =>
    RootViewManager.showToastAlert({ message: say('The post was saved.', '게시글을 저장했어요.'), ...options }),
  );
const dialog = (props: Partial<DialogProps>) =>
  opens(() => RootViewManager.showRootView(<Dialog {...question} {...props} />));

const sheet = (actionList: ActionSheetSection[]) =>
  opens(() => RootViewManager.showRootView(<ActionSheet actionList={actionList} />));

const press = () => {};
const question: DialogProps = {
  title: { value: say('Delete the post?', '게시글을 삭제할까요?') },
  content: { value: long },
  buttons: [
    {
      type: 'A',
      size: 'medium',
      text: say('Delete', '삭제'),
      backgroundColor: '#ff4438',
      onPress: () => RootViewManager.showToastAlert({ message: say('Deleted', '삭제했어요') }),
    },
    { type: 'B', size: 'medium', text: say('Cancel', '취소') },
  ],
};

const row = (name: IconName, value: string): MenuProps => ({
  icon: { src: icon(name) },
  title: { value },
  onPress: press,
});
const actions = [
  row('pin', say('Pin to the top', '상단에 고정하기')),
  row('pencil', say('Edit', '수정하기')),
  row('trashBin', say('Delete', '삭제하기')),
];
const filters: ActionSheetSection[] = [
  { title: { value: say('Sort by', '정렬') }, data: actions },
  { title: { value: '' }, data: [{ ...row('filter', long), state: 'selected' }] },
];

function Sheet(drag: { snapPoint?: number; headHeight?: number }) {
  const sheet = useRef<BottomSheetHandle>(null);
  return (
    <>
      <ButtonA text={say('Show', '보기')} onPress={() => sheet.current?.show()} />
      <BottomSheetWrapperA ref={sheet} label={say('Speed', '속도')} {...drag}>
        {[0.5, 0.75, 1, 1.25, 1.5, 1.75, 2].map((speed) => (
          <Menu key={speed} title={{ value: `${speed}x` }} onPress={() => sheet.current?.hide()} />
        ))}
      </BottomSheetWrapperA>
    </>
  );
}

export const overlays = {
  NewToastAlert: narrow({
    normal: toast({}),
    complete: toast({ type: 'complete' }),
    error: toast({ type: 'error', message: long }),
    warning: toast({ type: 'warning' }),
    'snack bar': toast({ isSnackBar: true, snackBarAction: press }),
  }),
  Dialog: narrow({
    question: dialog({}),
    'long title': dialog({ title: long }),
    'no title': dialog({ title: undefined }),
    bullets: dialog({ bulletContents: [long, long], boxBulletContents: [long] }),
    'too long': dialog({ bulletContents: [long, long, long, long], boxBulletContents: [long, long, long] }),
    children: dialog({ children: <Text>{long}</Text> }),
    dropdown: opens(() =>
      RootViewManager.showRootView(
        <DialogDropdown {...question} TopChildren={<ButtonA text={say('Choose a tag', '태그 선택')} />} />,
      ),
    ),
    mandatory: dialog({ disableClose: true }),
  }),
  ActionSheet: narrow({
    actions: sheet([{ data: actions }]),
    sections: sheet(filters),
    'under a dialog and a toast': opens(() => {
      RootViewManager.showRootView(<ActionSheet actionList={filters} />);
      RootViewManager.showToastAlert({ message: long });
      RootViewManager.showRootView(<Dialog {...question} />);
    }),
    'too long': sheet(Array.from({ length: 8 }, () => ({ title: { value: long }, data: actions }))),
  }),
  BottomSheetWrapperA: narrow({
    usual: <Sheet />,
    short: <Sheet snapPoint={30} />,
    'by its handle': <Sheet headHeight={0} />,
  }),
};
