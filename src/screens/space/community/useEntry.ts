import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';

import { tell } from '../../../services/overlays/tell';
import { StateAtoms, store } from '../../../state';
import type { SpaceSummaryDto } from '../../../wire/records/spaces';

const { SpacesAtom } = StateAtoms;

/** A post or a filter of one space has no business in the next. */
function leaveNothingBehind() {
  store.set(SpacesAtom.writingModalVisible, false);
  store.set(SpacesAtom.editWriting, null);
  store.set(SpacesAtom.isEditWriting, false);
  store.set(SpacesAtom.selectedPostFilter, 'all');
}

/** Keeps what people do in one space apart from the next, and says where nothing can be done. */
export function useEntry({ id, isActive }: SpaceSummaryDto) {
  useEffect(() => leaveNothingBehind, [id]);
  useFocusEffect(
    useCallback(() => {
      if (!isActive) tell('toast_message_inactive_space', 'warning', { target: 'bottomTab' });
    }, [isActive]),
  );
}
