import { useEffect, useLayoutEffect } from 'react';

import { ApiModule } from '../../api';
import { inBackground } from '../../api/failures';
import { StateAtoms, store, useAtomValue } from '../../state';
import type { ShortcutDto } from '../../wire/records/shortcuts';
import { useBackgroundSource } from '../loading/useSource';
import { onReturn } from '../now';
import { refreshOpenSpace } from './findSpace';
import { useBackgroundSpaceRecord } from './useSpaceRecord';

const { ScreenAtom, SpacesAtom } = StateAtoms;

/** For another space: closes the composer and removes the filters. */
function leaveNothingBehind() {
  store.set(SpacesAtom.writingModalVisible, false);
  store.set(SpacesAtom.editWriting, null);
  store.set(SpacesAtom.isEditWriting, false);
  store.set(SpacesAtom.selectedPostFilter, 'all');
  store.set(ScreenAtom.contentsFilterAtom, null);
}

/** Loads what the tabs of the open space share, whichever of them shows, and tells the service of the visit. */
export function useSpaceWork() {
  const id = useAtomValue(SpacesAtom.selectedSpace)?.id ?? 0;
  useShortcutsOf(id);
  useBackgroundSpaceRecord(id);
  useEffect(() => {
    if (!id) return;
    inBackground(ApiModule.Course.PATCH_course_visit(id));
    return leaveNothingBehind;
  }, [id]);
  useEffect(() => onReturn(() => inBackground(refreshOpenSpace(id))), [id]);
}

/** The shortcuts that each space had last, to be shown until they are loaded again. */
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
