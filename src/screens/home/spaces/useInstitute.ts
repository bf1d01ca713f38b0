import { useState } from 'react';

import { useBackgroundSource } from '../../../services/loading/useSource';
import { navigate } from '../../../services/navigation/QuorvelNavigationModule';
import { StorageManager } from '../../../services/StorageManager';
import { StateAtoms, store } from '../../../state';
import type { InstituteSummaryItemDto } from '../../../wire/records/institutes';
import { institutes } from '../startUp/firstAnswers';

const { InstitutesAtom, SpacesAtom, UserAtom } = StateAtoms;

/** The organisation that was open last, if the user still belongs to it. */
async function choose(mine: InstituteSummaryItemDto[]) {
  const last = await StorageManager.get('WORKSPACE_ID');
  return mine.find(({ id }) => id === last) ?? mine[0];
}

function welcomeNewcomer() {
  const account = store.get(UserAtom.state);
  store.set(UserAtom.instituteProfile, { profiles: [], currentProfile: account });
  store.set(SpacesAtom.state, []);
  navigate('EmptyInstituteFullScreenModal');
}

/** Loads the user's organisations and chooses one. Whoever has none is led to his first space. */
export function useInstitute(onChosen: () => void) {
  const [hasNone, setHasNone] = useState(false);

  const { is, pull } = useBackgroundSource({
    of: [],
    load: async () => {
      const { data } = await institutes.load();
      return { mine: data, chosen: await choose(data) };
    },
    onAnswer: ({ mine, chosen }) => {
      store.set(InstitutesAtom.state, mine);
      setHasNone(!chosen);
      if (!chosen) return welcomeNewcomer();
      void StorageManager.set('WORKSPACE_ID', String(chosen.id));
      store.set(InstitutesAtom.selectedInstituteAtom, { plan: chosen.plan, selectedInstitute: chosen });
      onChosen();
    },
  });

  return { hasNone, isLoading: is === 'loading', pull };
}
