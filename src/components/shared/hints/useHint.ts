import { useEffect, useState } from 'react';

import { storage } from '../../../platform/storage';

/** A hint shows until it was dismissed once on this device; hints with the same key go together. */
export function useHint(storageKey: string) {
  const [isVisible, setVisible] = useState(false);
  useEffect(() => {
    let isWanted = true;
    storage.get(storageKey).then(
      (mark) => isWanted && !mark && setVisible(true),
      // Better no hint than one that comes back every time.
      () => {},
    );
    return () => void (isWanted = false);
  }, [storageKey]);

  const dismiss = () => {
    setVisible(false);
    storage.set(storageKey, storageKey).catch(() => {});
  };
  return { isVisible, dismiss };
}
