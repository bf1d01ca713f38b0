import { useEffect, useRef, useState } from 'react';

import type { ListItemFHandle } from '../../../../components/LightDesign';
import { ask, type Question } from '../../../../services/overlays/ask';
import { useOpenSpace, type Setting } from './useOpenSpace';

interface Wanted {
  setting: Setting;
  /** What is asked before it is turned so; nothing where it just happens. */
  questionFor: (isOn: boolean) => Question | undefined;
  onTurned?: (isOn: boolean) => void;
}

/** A setting of the open space that is on or off. The switch turns at once; a no of the person or the service turns it back. */
export function useSpaceSwitch({ setting, questionFor, onTurned }: Wanted) {
  const { space, turn } = useOpenSpace();
  const row = useRef<ListItemFHandle>(null);
  const [asked, setAsked] = useState<boolean>();
  /** Who turns it back before the answer hears only of that. */
  const last = useRef<boolean>(undefined);

  const askAndTurn = async (isOn: boolean) => {
    const question = questionFor(isOn);
    setAsked(isOn);
    const isWanted = !question || (await ask(question));
    setAsked(undefined);
    // The row turns by itself.
    if (!isWanted) return row.current?.setIsToggled(!isOn);
    last.current = isOn;
    if ((await turn(setting, isOn)) && last.current === isOn) onTurned?.(isOn);
  };
  const holds = space?.[setting] ?? false;
  useEffect(() => row.current?.setIsToggled(holds), [holds]);
  return {
    /** What the service knows. */
    holds,
    /** What the switch shows, also while the person is still being asked. */
    isOn: asked ?? holds,
    row: { ref: row, isToggled: holds, onPress: (isOn: boolean) => void askAndTurn(isOn) },
  };
}
