import { createContext } from 'react';

/** What holding the box around does. On phones a link or a button in it keeps the finger to itself, so it does the same. */
export const BoxHold = createContext<(() => void) | undefined>(undefined);
