import { useRef, type ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';

import { BottomSheetWrapperA, type BottomSheetHandle } from '../../components/legacy';
import { ButtonA, Menu } from '../../components/QuorvelDesign';
import { NewOnboardingTooltip } from '../../components/shared/hints/NewOnboardingTooltip';
import { OnboardingTooltip } from '../../components/shared/hints/OnboardingTooltip';
import { Tooltip } from '../../components/shared/hints/Tooltip';
import { NewImageBubble } from '../../components/shared/images/NewImageBubble';
import type { Group } from '../entry';
import { say } from '../say';

const hint = {
  title: [
    { value: '✨NEW! ', color: '#f9e428' },
    { value: say('Look here', '여기를 보세요'), color: 'white' },
  ],
  contents: [
    { value: say('Your spaces are on the first tab.', '첫 번째 탭에 공간이 있어요.') },
    { value: say('New posts are on the second one.', '두 번째 탭에는 새 게시글이 있어요.') },
    { value: say('And that is all there is to know.', '이것으로 안내를 마칠게요.') },
  ],
  containerPosition: [{ arrowPosition: 'top', left: 12 }, { arrowPosition: 'bottom', left: 120 }, {}],
} satisfies Partial<ComponentProps<typeof OnboardingTooltip>>;
const onePage = { ...hint, contents: hint.contents.slice(0, 1) };

function Sheet({ snapPoint }: { snapPoint?: number }) {
  const sheet = useRef<BottomSheetHandle>(null);
  return (
    <>
      <ButtonA text={say('Show', '보기')} onPress={() => sheet.current?.show()} />
      <BottomSheetWrapperA ref={sheet} snapPoint={snapPoint}>
        {[0.5, 0.75, 1, 1.25, 1.5, 1.75, 2].map((speed) => (
          <Menu key={speed} title={{ value: `${speed}x` }} onPress={() => sheet.current?.hide()} />
        ))}
      </BottomSheetWrapperA>
    </>
  );
}

const pictures = Array.from({ length: 9 }, (_, index) => ({ url: `gallery/${index}.png` }));
const bubble = (count: number) => (
  <NewImageBubble
    dataSource={{ attachments: pictures.slice(0, count), type: 'chat' }}
    attributes={{ size: { width: 110, height: 110 } }}
  />
);

const styles = StyleSheet.create({ beside: { alignItems: 'flex-end', padding: 16 } });

export const hints: Group = {
  name: 'hints',
  entries: [
    {
      name: 'Tooltip',
      states: {
        right: (
          <View style={styles.beside}>
            <Tooltip storageKey="galleryTip" position="right" title={say('Receive notifications', '알림 받기')} />
          </View>
        ),
      },
    },
    {
      name: 'OnboardingTooltip',
      states: {
        pages: <OnboardingTooltip storageKey="galleryPages" {...hint} />,
        'one page': <OnboardingTooltip storageKey="galleryPage" {...onePage} />,
      },
    },
    {
      name: 'NewOnboardingTooltip',
      states: {
        pages: <NewOnboardingTooltip storageKey="galleryNewPages" {...hint} />,
        'one page': <NewOnboardingTooltip storageKey="galleryNewPage" {...onePage} />,
      },
    },
    { name: 'BottomSheetWrapperA', isNarrow: true, states: { usual: <Sheet />, short: <Sheet snapPoint={30} /> } },
    {
      name: 'NewImageBubble',
      isNarrow: true,
      states: { one: bubble(1), two: bubble(2), three: bubble(3), four: bubble(4), nine: bubble(9) },
    },
  ],
};
