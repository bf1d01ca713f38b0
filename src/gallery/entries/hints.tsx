import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';

import { NewOnboardingTooltip } from '../../components/shared/hints/NewOnboardingTooltip';
import { OnboardingTooltip } from '../../components/shared/hints/OnboardingTooltip';
import { Tooltip } from '../../components/shared/hints/Tooltip';
import { wide } from '../entry';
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

const styles = StyleSheet.create({ beside: { alignItems: 'flex-end', padding: 16 } });

export const hints = {
  Tooltip: wide({
    right: (
      <View style={styles.beside}>
        <Tooltip storageKey="galleryTip" position="right" title={say('Receive notifications', '알림 받기')} />
      </View>
    ),
  }),
  OnboardingTooltip: wide({
    pages: <OnboardingTooltip storageKey="galleryPages" {...hint} />,
    'one page': <OnboardingTooltip storageKey="galleryPage" {...onePage} />,
  }),
  NewOnboardingTooltip: wide({
    pages: <NewOnboardingTooltip storageKey="galleryNewPages" {...hint} />,
    'one page': <NewOnboardingTooltip storageKey="galleryNewPage" {...onePage} />,
  }),
};
