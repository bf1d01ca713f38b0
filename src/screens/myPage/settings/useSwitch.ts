import { atom } from 'jotai';
import { useState } from 'react';

import { createSource } from '../../../services/loading/source';
import { orTell } from '../../../services/overlays/tell';
import { useAtomValue } from '../../../state';

/** A switch that is written to the service as it is turned: the last turn counts, and a refused one is taken back. */
export function useSwitch(isOnAtFirst: boolean, send: (isOn: boolean) => Promise<unknown>) {
  const [source] = useState(() => createSource('', atom<{ isOn: boolean } | null>({ isOn: isOnAtFirst })));
  const isOn = useAtomValue(source.shown).data?.isOn ?? isOnAtFirst;
  const onTurn = (to: boolean) =>
    void orTell(source.change({ about: 'it', to, show: () => ({ isOn: to }), send: () => send(to) }));
  return { isOn, onTurn };
}
