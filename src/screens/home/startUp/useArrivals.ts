import type { Atom } from 'jotai';
import { useEffect } from 'react';

import { askedScreen } from '../../../platform/history';
import { push } from '../../../platform/push';
import { settings } from '../../../platform/settings';
import { show } from '../../../services/navigation/QuorvelNavigationModule';
import { RouteManager } from '../../../services/navigation/RouteManager';
import { rootViews } from '../../../services/overlays/RootViewManager';
import { StorageManager } from '../../../services/StorageManager';
import { StateAtoms, store } from '../../../state';

const { NotificationAtom } = StateAtoms;

const followNotification = () => void RouteManager.routeFromFcm(store.get(NotificationAtom.state));

async function followLink() {
  const link = store.get(NotificationAtom.deepLinkPath);
  if (link) await RouteManager.routeFromQuorvelUrl(link);
}

/** Opens what somebody came for before he had signed in. */
async function followKeptLink() {
  const link = await StorageManager.get('NEXT_LINK');
  if (!link?.includes(settings.WEB_DOMAIN)) return;
  void StorageManager.remove('NEXT_LINK');
  void RouteManager.routeFromQuorvelUrl(link);
}

/** Dialogs and pictures would lie above the screen that opens; a notice that must stay stays. */
const makeWay = () => store.set(rootViews, (views) => views.filter(({ isPersistent }) => isPersistent));

/**
 * Follows notifications and links, those that started the app and those that are opened while it runs. They wait until
 * the home tab is through with choosing an organisation, which would take the choice back.
 */
export function useArrivals(isReady: boolean) {
  useEffect(
    () =>
      push.onOpened((data) => {
        if (Object.keys(data).length > 0) store.set(NotificationAtom.state, data);
      }),
    [],
  );

  useEffect(() => {
    if (!isReady) return;
    void followLink().then(() => askedScreen && show(askedScreen));
    followNotification();
    void followKeptLink();
    // A screen below others is not drawn again before it shows, so the atoms are watched from outside.
    const onArrival = (atom: Atom<unknown>, follow: () => void) =>
      store.sub(atom, () => {
        // What is followed leaves its atom, which is heard here too.
        if (!store.get(atom)) return;
        makeWay();
        follow();
      });
    const endings = [
      onArrival(NotificationAtom.deepLinkPath, () => void followLink()),
      onArrival(NotificationAtom.state, followNotification),
    ];
    return () => endings.forEach((end) => end());
  }, [isReady]);
}
