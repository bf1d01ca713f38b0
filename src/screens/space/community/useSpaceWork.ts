import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useLayoutEffect } from 'react';

import { ApiModule } from '../../../api';
import { inBackground } from '../../../api/failures';
import { useBackgroundSource } from '../../../services/loading/useSource';
import { tell } from '../../../services/overlays/tell';
import { useBackgroundSpaceRecord } from '../../../services/spaces/useSpaceRecord';
import { StateAtoms, store } from '../../../state';
import type { ShortcutDto } from '../../../wire/records/shortcuts';
import type { SpaceSummaryDto } from '../../../wire/records/spaces';

const { SpacesAtom } = StateAtoms;

/** A post or a filter of one space has no business in the next. */
function leaveNothingBehind() {
  store.set(SpacesAtom.writingModalVisible, false);
  store.set(SpacesAtom.editWriting, null);
  store.set(SpacesAtom.isEditWriting, false);
  store.set(SpacesAtom.selectedPostFilter, 'all');
}

/** What the first tab of a space does for all of them: it loads what they share, and tells the service of the visit. */
export function useSpaceWork({ id, isActive }: SpaceSummaryDto) {
  useShortcutsOf(id);
  useBackgroundSpaceRecord(id);
  useEffect(() => {
    inBackground(ApiModule.Course.PATCH_course_visit(id));
    return leaveNothingBehind;
  }, [id]);

  useFocusEffect(
    useCallback(() => {
      if (!isActive) tell('toast_message_inactive_space', 'warning');
    }, [isActive]),
  );
}

/** Those that each space had last: they stand from its first drawing on. */
const lastShortcuts = new Map<number, ShortcutDto[]>();

function useShortcutsOf(spaceId: number) {
  useLayoutEffect(() => store.set(SpacesAtom.shortcuts, lastShortcuts.get(spaceId) ?? null), [spaceId]);
  useBackgroundSource({
    of: [spaceId],
    load: async () => (await ApiModule.Space.GET_space_shortcut(spaceId)).data.data,
    into: SpacesAtom.shortcuts,
    onAnswer: (shortcuts) => lastShortcuts.set(spaceId, shortcuts),
  });
}
