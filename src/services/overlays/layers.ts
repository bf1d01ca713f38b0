import type { ReactNode } from 'react';

import { store } from '../../state';
import { keyedAtom } from '../../state/keyedAtom';

/** What screens draw above themselves: their own sheets and pickers, oldest first. Every other overlay is above these. */
export const layers = keyedAtom<{ id: string; content: ReactNode }[]>('layers', []);

export const takeDown = (id: string) => store.set(layers, (all) => all.filter((layer) => layer.id !== id));
