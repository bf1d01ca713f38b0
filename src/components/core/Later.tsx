import { useDeferredValue, type ReactNode } from 'react';

interface Props {
  /** Draws it at once after all. */
  isUrgent?: boolean;
  /** Costs next to nothing, and takes about as much room. */
  meanwhile?: ReactNode;
  children: ReactNode;
}

/** Draws what is in it between the next frames, bit by bit: the page still answers, but what is drawn comes later. */
export const Later = ({ isUrgent = false, meanwhile, children }: Props) =>
  useDeferredValue(true, isUrgent) ? children : meanwhile;
