import type { Atom } from 'jotai';
import { useEffect } from 'react';

import { askedScreen } from '../../platform/history';
import { StateAtoms, store } from '../../state';
import { show } from '../navigation/QuorvelNavigationModule';
import { followLatest } from './arrivals';

const waiting: Atom<unknown>[] = [StateAtoms.NotificationAtom.deepLinkPath, StateAtoms.NotificationAtom.state];

/**
 * Follows notifications and links, those that started the app and those that are opened while it runs. They wait until
 * the home tab is through with choosing an organisation, which would take the choice back.
 */
export function useArrivals(isReady: boolean) {
  useEffect(() => {
    if (!isReady) return;
    void followLatest().then(() => askedScreen && show(askedScreen));
    // A screen below others is not drawn again before it shows, so the atoms are watched from outside.
    const endings = waiting.map((atom) =>
      // What is followed leaves its atom, which is heard here too.
      store.sub(atom, () => void (store.get(atom) && followLatest())),
    );
    return () => endings.forEach((end) => end());
  }, [isReady]);
}
