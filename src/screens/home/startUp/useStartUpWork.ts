import { useEffect } from 'react';

import { files } from '../../../platform/files';
import { useArrivals } from '../../../services/arrivals/useArrivals';
import { sendScreenEvent } from '../../../services/navigation/QuorvelNavigationModule';
import { useMeetings } from './useMeetings';

/** What a signed-in start still has to do once its first screen stands there. */
export function useStartUpWork(hasChosenInstitute: boolean) {
  useEffect(() => {
    void files.askForStorage();
    setTimeout(() => sendScreenEvent('HomeSpaceListScreen'), 300);
  }, []);
  useArrivals(hasChosenInstitute);
  return useMeetings();
}
