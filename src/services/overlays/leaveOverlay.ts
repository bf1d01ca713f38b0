import { createContext } from 'react';

/** Takes the overlay in which a component stands off the list; to be called once nothing of it is to be seen. */
export const LeaveOverlay = createContext(() => {});
