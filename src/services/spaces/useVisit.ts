import { useEffect, useLayoutEffect } from 'react';

import { ApiModule } from '../../api';
import { inBackground } from '../../api/failures';
import { StateAtoms, store, useAtomValue } from '../../state';
import type { ShortcutDto } from '../../wire/records/shortcuts';
import { useBackgroundSource } from '../loading/useSource';
import { useBackgroundSpaceRecord } from './useSpaceRecord';

const { SpacesAtom } = StateAtoms;

/** Loads what the tabs of the open space share, whichever of them is first, and tells the service of the visit. */
export function useVisit() {
  const spaceId = useAtomValue(SpacesAtom.selectedSpace)?.id ?? 0;
  useShortcutsOf(spaceId);
  useBackgroundSpaceRecord(spaceId);
  useEffect(() => {
    if (spaceId) inBackground(ApiModule.Course.PATCH_course_visit(spaceId));
  }, [spaceId]);
}

/** Those that each space had last: they stand from its first drawing on. */
const lastShortcuts = new Map<number, ShortcutDto[]>();

function useShortcutsOf(spaceId: number) {
  useLayoutEffect(() => store.set(SpacesAtom.shortcuts, lastShortcuts.get(spaceId) ?? null), [spaceId]);
  useBackgroundSource({
    of: spaceId ? [spaceId] : null,
    load: async () => (await ApiModule.Space.GET_space_shortcut(spaceId)).data.data,
    into: SpacesAtom.shortcuts,
    onAnswer: (shortcuts) => lastShortcuts.set(spaceId, shortcuts),
  });
}
