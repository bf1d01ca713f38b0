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

export const firstMetrics = {
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
  frame: { x: 0, y: 0, width: innerWidth, height: innerHeight },
};

export const Frame = ({ children }: { children: ReactNode }) => children;
