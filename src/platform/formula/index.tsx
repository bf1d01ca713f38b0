import { lazy, Suspense } from 'react';

import type { FormulaProps } from './types';
import { Written } from './Written';

/** The typesetter is large, and most texts hold no formula. */
const Drawn = lazy(async () => ({ default: (await import('./Drawn')).Drawn }));

/** A formula, as wide as its room at most. */
export const Formula = (props: FormulaProps) => (
  <Suspense fallback={<Written {...props} />}>
    <Drawn {...props} />
  </Suspense>
);
