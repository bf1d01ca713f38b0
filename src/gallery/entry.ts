import type { ReactNode } from 'react';

/** A component with each state it can be in. The states' names find them in tests: `ButtonA disabled`. */
export interface Entry {
  name: string;
  /** What a state is called, and how it is drawn. */
  states: Record<string, ReactNode>;
  /** States that are narrow stand side by side. */
  isNarrow?: boolean;
  /** The ground that shows the component best. */
  ground?: string;
}
