import { createContext } from 'react';

/** What an overlay can ask of the place in which it stands. */
interface OverlayPlace {
  /** Takes the overlay off the list; to be called once nothing of it is to be seen. */
  leave: () => void;
  /** Keeps screen readers and the Tab key from everything below, until what comes back is called. */
  cover: () => () => void;
}

const nowhere: OverlayPlace = { leave: () => {}, cover: () => () => {} };

export const OverlayPlace = createContext(nowhere);
