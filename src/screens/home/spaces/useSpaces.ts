import { useEffect, useState } from 'react';

import { ApiModule } from '../../../api';
import { auth } from '../../../platform/auth';
import { kept } from '../../../services/arrivals/kept';
import { instituteProfiles } from '../../../services/institutes/instituteProfiles';
import { rememberHome } from '../../../services/institutes/lastHome';
import { useBackgroundSource } from '../../../services/loading/useSource';
import { navigate, QuorvelNavigationRef } from '../../../services/navigation/QuorvelNavigationModule';
import { StateAtoms, store, upToDate, useAtomValue } from '../../../state';
import { someOrNone } from '../../../state/InstitutesAtom';
import type { SpaceInvitationItem } from '../../../wire/records/spaceInvitations';
import { spacesOf } from '../startUp/firstAnswers';
import { isNews, splitInvitations } from './splitInvitations';

const { InstitutesAtom, NotificationAtom, SpacesAtom, UserAtom } = StateAtoms;

/** Shows a newcomer who invites them, unless they have come for something else, or have begun it. */
async function greet(invitationData: SpaceInvitationItem) {
  const { link, notification } = await kept();
  if (link || notification || QuorvelNavigationRef.getCurrentRoute()?.name !== 'EmptyInstituteFullScreenModal') return;
  navigate('HomeSpaceInvitationScreen', { invitationData });
}

/** The spaces, invitations and member profiles of the chosen organisation, anew whenever one is chosen. */
export function useSpaces(hasNoInstitute: boolean) {
  const choice = useAtomValue(InstitutesAtom.selectedInstituteAtom);
  const chosen = choice?.selectedInstitute;
  const [isCardOn, setCardOn] = useState(false);
  /** Another person may have signed in by the time of an answer, just before the restart. */
  const [uid] = useState(() => auth.currentUser?.uid);

  const of = chosen ? [chosen.id] : null;

  const spaces = useBackgroundSource({
    of,
    anew: choice,
    load: async () => (chosen ? (await spacesOf.load(chosen.id)).data : []),
    into: SpacesAtom.state,
    onAnswer: (loaded) => {
      if (loaded.some(({ hasNotiBadge }) => hasNotiBadge)) store.set(NotificationAtom.badge, { notification: true });
    },
  });

  // Also what changes later: nobody finds a space again that they have left.
  const account = useAtomValue(UserAtom.state);
  useEffect(() => {
    if (uid) void rememberHome(uid);
  }, [uid, account, choice, spaces.data]);

  useBackgroundSource({ ...instituteProfiles(chosen), anew: choice });

  const invitations = useBackgroundSource({
    of: of ?? (hasNoInstitute ? [] : null),
    anew: choice,
    load: () =>
      upToDate(InstitutesAtom.invitedSpacesAtom, async () => {
        const list = (await ApiModule.Space.GET_space_invitation()).data ?? [];
        const mine = store.get(InstitutesAtom.state)?.map(({ id }) => id) ?? [];
        return splitInvitations(list, chosen?.id, chosen ? mine : []);
      }),
    onAnswer: (all) => {
      const invited = someOrNone(all);
      store.set(InstitutesAtom.invitedSpacesAtom, invited);
      if (isNews(all) || !invited) setCardOn(isNews(all));
      const [first] = all.otherInstitute;
      if (!chosen && first) setTimeout(() => void greet(first), 400);
    },
  });

  useBackgroundSource({
    of,
    anew: choice,
    load: async () => (chosen ? ApiModule.Institute.PATCH_institute_visit(chosen.id) : {}),
  });

  return {
    isLoading:
      ((of !== null || hasNoInstitute) && invitations.is === 'loading') || (of !== null && spaces.is === 'loading'),
    pull: {
      ...spaces.pull,
      onRefresh: () => {
        spaces.pull.onRefresh();
        void invitations.reload();
      },
    },
    isCardOn,
    turnOffCard: () => setCardOn(false),
  };
}
