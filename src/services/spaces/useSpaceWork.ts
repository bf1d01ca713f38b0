import { useEffect, useLayoutEffect } from 'react';

import { ApiModule } from '../../api';
import { inBackground } from '../../api/failures';
import { StateAtoms, store, useAtomValue } from '../../state';
import type { ShortcutDto } from '../../wire/records/shortcuts';
import { useBackgroundSource } from '../loading/useSource';
import { useBackgroundSpaceRecord } from './useSpaceRecord';

const { SpacesAtom } = StateAtoms;

/** A post or a filter of one space has no business in the next. */
function leaveNothingBehind() {
  store.set(SpacesAtom.writingModalVisible, false);
  store.set(SpacesAtom.editWriting, null);
  store.set(SpacesAtom.isEditWriting, false);
  store.set(SpacesAtom.selectedPostFilter, 'all');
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
