import { BodyL, Dialog, dialogButton } from '../../../components/QuorvelDesign';
import { PartyHeadline } from '../../../components/shared/spaces/PartyHeadline';
import { t } from '../../../i18n';
import { settings } from '../../../platform/settings';
import { openPage } from '../../../services/arrivals/UniversalManager';
import { deviceInfo } from '../../../services/deviceInfo';
import { canGoBack } from '../../../services/navigation/QuorvelNavigationModule';
import { RootViewManager } from '../../../services/overlays/RootViewManager';
import { StorageManager } from '../../../services/StorageManager';
import { StateAtoms, store } from '../../../state';
import { SEEN, Tour } from './Tour';

const openGuide = () => openPage(`${settings.GUIDE_URL}/${deviceInfo.isKorean ? 'ko' : 'en'}`);

let isOffered = false;

/** Presents what is new, once in a run, unless an update is due, or the user has seen it or has gone on from the home tab. */
export async function offerTour() {
  if (isOffered) return;
  isOffered = true;
  const { hadMandatoryUpdate, hadOptionalUpdate } = store.get(StateAtoms.AppStateAtom.state) ?? {};
  if (hadMandatoryUpdate || hadOptionalUpdate || (await StorageManager.get(SEEN)) || canGoBack()) return;
  RootViewManager.showRootView(
    <Dialog
      label={t('dialog_children_title_new_quorvel_40')}
      onPressCloseBtn={() => void StorageManager.set(SEEN, SEEN)}
      buttons={[
        dialogButton('A', 'dialog_button_1_new_quorvel_40', () =>
          setTimeout(() => RootViewManager.showRootView(<Tour />), 200),
        ),
        dialogButton('B', 'dialog_button_2_new_quorvel_40', () => setTimeout(openGuide, 500)),
      ]}
    >
      <PartyHeadline>{t('dialog_children_title_new_quorvel_40')}</PartyHeadline>
      <BodyL textAlign="center" margin={{ top: 8 }}>
        {t('dialog_children_suTitle_new_quorvel_40')}
      </BodyL>
    </Dialog>,
  );
}
