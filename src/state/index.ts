import { AppStateAtom } from './AppStateAtom';
import { InstitutesAtom } from './InstitutesAtom';
import { NotificationAtom } from './NotificationAtom';
import { ScreenAtom } from './ScreenAtom';
import { SpacesAtom } from './SpacesAtom';
import { UserAtom } from './UserAtom';

export { useAtom, useAtomValue } from 'jotai';
export { amend, upToDate } from './loaded';
export { store } from './store';

/** All state that more than one screen shares. Nothing of it outlives a restart. */
export const StateAtoms = {
  AppStateAtom,
  InstitutesAtom,
  SpacesAtom,
  UserAtom,
  NotificationAtom,
  ScreenAtom,
};
