import { useEffect } from 'react';

import { ApiModule } from '../../../api';
import { files } from '../../../platform/files';
import { useArrivals } from '../../../services/arrivals/useArrivals';
import { useBackgroundSource } from '../../../services/loading/useSource';
import { sendScreenEvent } from '../../../services/navigation/QuorvelNavigationModule';
import { StateAtoms } from '../../../state';

/** What a signed-in start still has to do once its first screen stands there. */
export function useStartUpWork(hasChosenInstitute: boolean) {
  useEffect(() => {
    void files.askForStorage();
    setTimeout(() => sendScreenEvent('HomeSpaceListScreen'), 300);
  }, []);
  useArrivals(hasChosenInstitute);
  // The banner of every screen tells of the live meetings in the user's spaces.
  const { reload } = useBackgroundSource({
    of: [],
    load: async () => (await ApiModule.User.GET_fetch_user_events()).data,
    into: StateAtoms.UserAtom.userEvent,
    every: 30_000,
  });
  return { reloadMeetings: reload };
}
