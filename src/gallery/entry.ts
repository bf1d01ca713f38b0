import type { ReactNode } from 'react';

/** What a state is called, and how it is drawn. */
type States = Record<string, ReactNode>;

interface Entry {
  states: States;
  isNarrow?: boolean;
  ground?: string;
}

/** Components with each state they can be in. Both names find a state in tests: `ButtonA disabled`. */
export type Entries = Record<string, Entry>;

/** States as wide as the screen, on the ground that shows them best. */
export const wide = (states: States, ground?: string): Entry => ({ states, ground });

/** States that stand side by side. */
export const narrow = (states: States): Entry => ({ states, isNarrow: true });
