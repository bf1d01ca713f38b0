import { recorded } from '../record';
import type { LeaveApp, OnBackButton } from './types';

const listeners: (() => boolean)[] = [];

/** In a browser the Escape key stands for the button; while a syllable is being composed it belongs to that. */
function onKey({ key, isComposing }: KeyboardEvent) {
  if (key === 'Escape' && !isComposing) listeners.findLast((listener) => listener());
}

export const onBackButton: OnBackButton = (listener) => {
  if (!listeners.length) addEventListener('keydown', onKey);
  listeners.push(listener);
  return () => {
    listeners.splice(listeners.indexOf(listener), 1);
    if (!listeners.length) removeEventListener('keydown', onKey);
  };
};

export const leaveApp: LeaveApp = () => recorded('backButton', 'leaveApp');
