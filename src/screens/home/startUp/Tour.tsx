import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { ModalLayer } from '../../../components/core/ModalLayer';
import { OnboardingTooltip } from '../../../components/shared/hints/OnboardingTooltip';
import { t } from '../../../i18n';
import { deviceInfo } from '../../../services/deviceInfo';
import { navigateToTab } from '../../../services/navigation/QuorvelNavigationModule';
import type { GlobalTab } from '../../../services/navigation/tabs';

/** Holds something once the tour was taken or refused. */
export const SEEN = 'ON_BOARDING_4.0_MAIN_220812';

const MARGIN = 16;
const { safeAreaTopSpace, safeAreaBottomSpace } = deviceInfo;

/** Below the top bar and the bar of the two lists. */
const underLists = { arrowPosition: 'top', top: safeAreaTopSpace + 112, left: 12 } as const;

/** Above one of the four tabs, counted from 0, and pointing at its middle. */
const aboveTab = (tab: number, width: number) =>
  ({
    arrowPosition: 'bottom',
    bottom: safeAreaBottomSpace + 66,
    left: ((width - 2 * MARGIN) / 8) * (2 * tab + 1) - 12,
  }) as const;

const open = (tab: GlobalTab) => () => navigateToTab(tab);

/** Walks through the home tabs; each page opens the tab of the next. The back button ends it until the next start. */
export function Tour() {
  const [isOpen, setOpen] = useState(true);
  const { width } = useWindowDimensions();
  return (
    <ModalLayer
      isOpen={isOpen}
      motion="fade"
      time={{ in: 0, out: 0 }}
      label={t('onboarding_title_new_quorvel_40_1')}
      onDismiss={(by) => by === 'back' && setOpen(false)}
    >
      <View style={styles.stage}>
        <OnboardingTooltip
          storageKey={SEEN}
          title={[
            { value: '✨NEW! ', color: '#f9e428' },
            { value: t('onboarding_title_new_quorvel_40_1'), color: 'white' },
          ]}
          contents={[
            { value: t('onboarding_content_new_quorvel_40_1'), onPress: open('global_navigation_bar_new_post') },
            {
              value: `2/4 ${t('onboarding_title_new_quorvel_40_2')}`,
              onPress: open('global_navigation_bar_notifications'),
            },
            { value: `3/4 ${t('onboarding_title_new_quorvel_40_3')}`, onPress: open('global_navigation_bar_more') },
            { value: `4/4 ${t('onboarding_title_new_quorvel_40_4')}` },
          ]}
          onReachedFirstPage={open('global_navigation_bar_my_space')}
          containerPosition={[underLists, aboveTab(1, width), aboveTab(2, width), aboveTab(3, width)]}
        />
      </View>
    </ModalLayer>
  );
}

const styles = StyleSheet.create({ stage: { flex: 1, marginHorizontal: MARGIN } });
