import { useEffect, useState } from 'react';

import { storage } from '../../../platform/storage';

/** A hint shows until it was dismissed once on this device; hints with the same key go together. */
export function useHint(storageKey: string) {
  const [isVisible, setVisible] = useState(false);
  useEffect(() => {
    let isWanted = true;
    void storage.get(storageKey).then((mark) => isWanted && !mark && setVisible(true));
    return () => void (isWanted = false);
  }, [storageKey]);

  const dismiss = () => {
    setVisible(false);
    void storage.set(storageKey, storageKey);
  };
  return { isVisible, dismiss };
}
