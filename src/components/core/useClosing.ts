import { useRef, useState } from 'react';

/** For an overlay that stands open when it is drawn, and closes once; `onClose` hears of it as the way out begins. */
export function useClosing(onClose?: () => void) {
  const [isOpen, setOpen] = useState(true);
  const done = useRef<unknown[]>([]);
  const isClosed = useRef(false);
  const close = () => {
    if (isClosed.current) return;
    isClosed.current = true;
    setOpen(false);
    onClose?.();
  };
  return {
    isOpen,
    close,
    /** Runs what a button does and closes. Further taps on that button, until the overlay has gone, do nothing. */
    finish: (button: unknown, action?: () => void) => {
      if (done.current.includes(button)) return;
      done.current.push(button);
      close();
      action?.();
    },
  };
}
