import { useState } from 'react';

import { forgetHome, lastInstituteId, rememberInstitute } from '../../../services/institutes/lastHome';
import { useBackgroundSource } from '../../../services/loading/useSource';
import { navigate } from '../../../services/navigation/QuorvelNavigationModule';
import { StateAtoms, store, upToDate } from '../../../state';
import type { SelectedInstitute } from '../../../state/InstitutesAtom';
import { reuse } from '../../../state/reuse';
import type { InstituteSummaryItemDto } from '../../../wire/records/institutes';
import { institutes } from '../startUp/firstAnswers';
import { offerTour } from '../startUp/onboarding';

const { InstitutesAtom, SpacesAtom, UserAtom } = StateAtoms;

/** The organisation that was open last, if the user still belongs to it; or one that they have opened meanwhile. */
async function choose(mine: InstituteSummaryItemDto[], atStart: SelectedInstitute | null) {
  const last = await lastInstituteId();
  // A link may lead into another one while somebody comes back to the app.
  const open = store.get(InstitutesAtom.selectedInstituteAtom);
  const wanted = open === atStart ? last : open?.selectedInstitute.id;
  return mine.find(({ id }) => id === wanted) ?? mine[0];
}

function welcomeNewcomer() {
  const account = store.get(UserAtom.state);
  store.set(UserAtom.instituteProfile, { profiles: [], currentProfile: account });
  store.set(SpacesAtom.state, []);
  // They may have belonged to one until now.
  store.set(InstitutesAtom.selectedInstituteAtom, null);
  void forgetHome();
  navigate('EmptyInstituteFullScreenModal');
}

const NEWCOMER_MS = 30_000;

/**
 * Loads the user's organisations and chooses one. Whoever has none is led to their first space, and back as soon as there
 * is one after all.
 */
export function useInstitute() {
  const [hasNone, setHasNone] = useState(false);
  const [atStart] = useState(() => store.get(InstitutesAtom.selectedInstituteAtom));

  const { is, pull } = useBackgroundSource({
    of: [],
    every: hasNone ? NEWCOMER_MS : undefined,
    load: async () => {
      const mine = await upToDate(InstitutesAtom.state, async () => (await institutes.load()).data);
      return { mine, chosen: await choose(mine, atStart) };
    },
    onAnswer: ({ mine, chosen }) => {
      store.set(InstitutesAtom.state, mine);
      setHasNone(!chosen);
      if (!chosen) return hasNone ? undefined : welcomeNewcomer();
      // Whoever has just joined or made one is there already.
      if (hasNone && store.get(InstitutesAtom.selectedInstituteAtom)) return;
      if (InstitutesAtom.chosenId() !== chosen.id) {
        rememberInstitute(chosen.id);
        store.set(SpacesAtom.state, null);
      }
      // The same choice as at the end of the last run loads nothing once more.
      const choice = { plan: chosen.plan, selectedInstitute: chosen };
      store.set(InstitutesAtom.selectedInstituteAtom, (old) => reuse(old, choice));
      void offerTour();
    },
  });

  return { hasNone, isLoading: is === 'loading', isThere: is === 'there', pull };
}
