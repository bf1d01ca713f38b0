import { useEffect, useRef, useState } from 'react';

import type { ListItemFHandle } from '../../../../components/LightDesign';
import { useOneAtATime } from '../../../../services/loading/useOneAtATime';
import { ask, type Question } from '../../../../services/overlays/ask';
import { StateAtoms, store, useAtomValue } from '../../../../state';
import { changeSpace } from './changeSpace';

const { SpacesAtom } = StateAtoms;

interface Wanted {
  setting: 'isActive' | 'isCourseworkActive';
  /** What is asked before it is turned so; nothing where it just happens. */
  questionFor: (isOn: boolean) => Question | undefined;
  onTurned?: (isOn: boolean) => void;
}

/** A setting of the open space that is on or off. The switch turns at once; a no of the person or the service turns it back. */
export function useSpaceSwitch({ setting, questionFor, onTurned }: Wanted) {
  const space = useAtomValue(SpacesAtom.selectedSpace);
  const row = useRef<ListItemFHandle>(null);
  const [asked, setAsked] = useState<boolean>();
  const { run } = useOneAtATime();

  const turn = async (isOn: boolean) => {
    if (!space) return;
    const question = questionFor(isOn);
    setAsked(isOn);
    const isWanted = !question || (await ask(question));
    setAsked(undefined);
    if (isWanted && (await changeSpace(space, { [setting]: isOn }))) onTurned?.(isOn);
    // The row turns by itself, also by a tap that came too early.
    row.current?.setIsToggled(store.get(SpacesAtom.selectedSpace)?.[setting] ?? false);
  };
  const holds = space?.[setting] ?? false;
  useEffect(() => row.current?.setIsToggled(holds), [holds]);
  return {
    /** What the service knows. */
    holds,
    /** What the switch shows, also while the person is still being asked. */
    isOn: asked ?? holds,
    row: { ref: row, isToggled: holds, onPress: (isOn: boolean) => void run(() => turn(isOn)) },
  };
}
