import { ApiModule } from '../../../api';
import { useBackgroundLoad } from '../../../services/loading/useLoad';
import { StateAtoms, store } from '../../../state';
import { sameAnswer } from '../../../state/reuse';

/** Looks every half minute for live meetings in the user's spaces; the banner of every screen tells of them. */
export function useMeetings() {
  const { reload } = useBackgroundLoad({
    load: async () => (await ApiModule.User.GET_fetch_user_events()).data,
    show: (meetings) => {
      const running = meetings.length > 0 ? meetings : null;
      store.set(StateAtoms.UserAtom.userEvent, (old) => (sameAnswer(old, running) ? old : running));
    },
    every: 30_000,
  });
  return { reloadMeetings: reload };
}
