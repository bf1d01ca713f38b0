import type { ReactNode } from 'react';

export interface VerticalPagerProps {
  /** The page that shows; another one slides in. */
  page: number;
  /** A swipe has brought another page. */
  onPage: (page: number) => void;
  /** The pages. */
  children: ReactNode;
}
