import type { ReactNode } from 'react';

// As on phones, a finger that has opened a dialog by holding something presses nothing in it when it lifts.
addEventListener(
  'touchend',
  (event) => {
    const [finger] = event.changedTouches;
    const dialog = finger && document.elementFromPoint(finger.clientX, finger.clientY)?.closest('[role=dialog]');
    if (dialog && event.target instanceof Node && !dialog.contains(event.target)) event.preventDefault();
  },
  { passive: false },
);

export const Frame = ({ children }: { children: ReactNode }) => children;
