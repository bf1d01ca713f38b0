import type { ReactElement } from 'react';

export interface ImagePagerProps {
  /** The addresses of the pictures. */
  uris: readonly string[];
  firstIndex: number;
  /** What screen readers call the picture that shows. */
  name: string;
  /** Stands in the place of a picture that can't be had. */
  broken: ReactElement;
  onIndexChange: (index: number) => void;
  /** A picture that is not zoomed was pulled or flung down; told once. */
  onPullDown: () => void;
}
