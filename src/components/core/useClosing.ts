import { useRef, useState } from 'react';

/** For an overlay that stands open when it is drawn, and closes once. */
export function useClosing() {
  const [isOpen, setOpen] = useState(true);
  const done = useRef<unknown[]>([]);
  return {
    isOpen,
    close: () => setOpen(false),
    /** Runs what a button does and closes. Further taps on that button, until the overlay has gone, do nothing. */
    finish: (button: unknown, action?: () => void) => {
      if (done.current.includes(button)) return;
      done.current.push(button);
      action?.();
      setOpen(false);
    },
  };
}
