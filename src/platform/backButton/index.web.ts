import { recorded } from '../record';

const listeners: (() => boolean)[] = [];

/** In a browser the Escape key stands for the button; while a syllable is being composed it belongs to that. */
function onKey({ key, isComposing }: KeyboardEvent) {
  if (key === 'Escape' && !isComposing) listeners.findLast((listener) => listener());
}

export function onBackButton(listener: () => boolean) {
  if (!listeners.length) addEventListener('keydown', onKey);
  listeners.push(listener);
  return () => {
    listeners.splice(listeners.indexOf(listener), 1);
    if (!listeners.length) removeEventListener('keydown', onKey);
  };
}

export const leaveApp = () => recorded('backButton', 'leaveApp');
