import { lazy, Suspense } from 'react';

import type { ImagePagerProps } from './types';

/** Zooming is a large library, and is loaded with the first picture that fills the window. */
const Loaded = lazy(async () => ({ default: (await import('./ImagePager')).ImagePager }));

export const ImagePager = (props: ImagePagerProps) => (
  <Suspense fallback={null}>
    <Loaded {...props} />
  </Suspense>
);
