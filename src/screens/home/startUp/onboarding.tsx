import { StyleSheet, View } from 'react-native';

import { BodyL, Dialog } from '../../../components/QuorvelDesign';
import { OnboardingTooltip } from '../../../components/shared/hints/OnboardingTooltip';
import { t } from '../../../i18n';
import { settings } from '../../../platform/settings';
import { deviceInfo } from '../../../services/deviceInfo';
import { navigateToTab } from '../../../services/navigation/QuorvelNavigationModule';
import type { GlobalTab } from '../../../services/navigation/tabs';
import { RootViewManager } from '../../../services/overlays/RootViewManager';
import { StorageManager } from '../../../services/StorageManager';
import { UniversalManager } from '../../../services/UniversalManager';
import { StateAtoms, store } from '../../../state';
import { PartyHeadline } from '../PartyHeadline';

/** Holds something once the tour was taken or refused. */
const SEEN = 'ON_BOARDING_4.0_MAIN_220812';

/** Presents what is new, unless an update is due or the user has seen it. */
export async function offerTour() {
  const { hadMandatoryUpdate, hadOptionalUpdate } = store.get(StateAtoms.AppStateAtom.state) ?? {};
  if (hadMandatoryUpdate || hadOptionalUpdate || (await StorageManager.get(SEEN))) return;
  RootViewManager.showRootView(
    <Dialog
      onPressCloseBtn={() => void StorageManager.set(SEEN, SEEN)}
      buttons={[
        {
          type: 'A',
          size: 'medium',
          text: { value: t('dialog_button_1_new_quorvel_40'), bold: 'bold' },
          onPress: () => setTimeout(startTour, 200),
        },
        {
          type: 'B',
          size: 'medium',
          text: { value: t('dialog_button_2_new_quorvel_40'), bold: 'bold' },
          onPress: () => setTimeout(openGuide, 500),
        },
      ]}
    >
      <PartyHeadline>{t('dialog_children_title_new_quorvel_40')}</PartyHeadline>
      <BodyL textAlign="center" margin={{ top: 8 }}>
        {t('dialog_children_suTitle_new_quorvel_40')}
      </BodyL>
    </Dialog>,
  );
}

function openGuide() {
  void UniversalManager.showInnAppBrowser(`${settings.GUIDE_URL}/${deviceInfo.isKorean ? 'ko' : 'en'}`, true);
}

const MARGIN = 16;
const { size, safeAreaTopSpace, safeAreaBottomSpace } = deviceInfo;

/** Below the top bar and the bar of the two lists. */
const underLists = { arrowPosition: 'top', top: safeAreaTopSpace + 112, left: 12 } as const;

/** Above one of the four tabs, counted from 0, and pointing at its middle. */
const aboveTab = (tab: number) =>
  ({
    arrowPosition: 'bottom',
    top: size.height - safeAreaBottomSpace - 170,
    left: ((size.width - 2 * MARGIN) / 8) * (2 * tab + 1) - 12,
  }) as const;

const open = (tab: GlobalTab) => () => navigateToTab(tab);

/** Walks through the home tabs; each page opens the tab of the next. */
function startTour() {
  RootViewManager.showRootView(
    <View style={styles.screen}>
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
        containerPosition={[underLists, aboveTab(1), aboveTab(2), aboveTab(3)]}
      />
    </View>,
  );
}

const styles = StyleSheet.create({
  screen: { ...size, paddingHorizontal: MARGIN },
});
