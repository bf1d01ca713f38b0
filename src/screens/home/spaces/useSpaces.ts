import { useState } from 'react';

import { ApiModule } from '../../../api';
import { useBackgroundLoad } from '../../../services/loading/useLoad';
import { navigate } from '../../../services/navigation/QuorvelNavigationModule';
import { StateAtoms, store, useAtomValue } from '../../../state';
import { reuseRecords } from '../../../state/reuse';
import { spacesOf } from '../startUp/firstAnswers';
import { splitInvitations } from './splitInvitations';

const { InstitutesAtom, NotificationAtom, SpacesAtom, UserAtom } = StateAtoms;

/** The spaces, invitations and member profiles of the chosen organisation, anew whenever one is chosen. */
export function useSpaces(hasNoInstitute: boolean) {
  const chosen = useAtomValue(InstitutesAtom.selectedInstituteAtom)?.selectedInstitute ?? null;
  const [isCardOn, setCardOn] = useState(false);

  const spaces = useBackgroundLoad({
    of: chosen,
    load: async () => (chosen ? (await spacesOf.load(chosen.id)).data : []),
    show: (loaded) => {
      store.set(SpacesAtom.state, (old) => reuseRecords(old, loaded));
      if (loaded.some(({ hasNotiBadge }) => hasNotiBadge)) store.set(NotificationAtom.badge, { notification: true });
    },
  });

  useBackgroundLoad({
    of: chosen,
    load: async () => (chosen ? (await ApiModule.Institute.GET_institutes_profile(chosen.alias)).data : []),
    show: (profiles) => store.set(UserAtom.instituteProfile, { profiles, currentProfile: profiles[0] ?? null }),
  });

  const invitations = useBackgroundLoad({
    of: chosen ?? (hasNoInstitute || null),
    load: async () => (await ApiModule.Space.GET_space_invitation()).data ?? [],
    show: (list) => {
      const mine = store.get(InstitutesAtom.state)?.map(({ id }) => id) ?? [];
      const { invited, isNews } = splitInvitations(list, chosen?.id, chosen ? mine : []);
      store.set(InstitutesAtom.invitedSpacesAtom, invited);
      if (isNews || list.length === 0) setCardOn(isNews);
      const [first] = invited?.otherInstitute ?? [];
      if (!chosen && first) setTimeout(() => navigate('HomeSpaceInvitationScreen', { invitationData: first }), 400);
    },
  });

  useBackgroundLoad({
    of: chosen,
    load: async () => chosen && ApiModule.Institute.PATCH_institute_visit(chosen.id),
    show: () => {},
  });

  return {
    isLoading: spaces.isLoading || invitations.isLoading,
    pull: spaces.pull,
    isCardOn,
    turnOffCard: () => setCardOn(false),
  };
}
