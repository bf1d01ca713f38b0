export { AppStateAtom } from './AppStateAtom';
export { InstitutesAtom } from './InstitutesAtom';
export { NotificationAtom } from './NotificationAtom';
export { ScreenAtom } from './ScreenAtom';
export { SpacesAtom } from './SpacesAtom';
export { UserAtom } from './UserAtom';
