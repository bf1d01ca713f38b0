import { ApiModule } from '../../../api';
import { useBackgroundSource } from '../../../services/loading/useSource';
import { StateAtoms } from '../../../state';

/** Looks every half minute for live meetings in the user's spaces; the banner of every screen tells of them. */
export function useMeetings() {
  const { reload } = useBackgroundSource({
    of: [],
    load: async () => (await ApiModule.User.GET_fetch_user_events()).data,
    into: StateAtoms.UserAtom.userEvent,
    every: 30_000,
  });
  return { reloadMeetings: reload };
}
