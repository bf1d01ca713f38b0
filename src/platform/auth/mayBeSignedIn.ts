import { session } from './sdk';

/** Known at once, before the session is `ready`. */
export const mayBeSignedIn = () => session.currentUser !== null;
