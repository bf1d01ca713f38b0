import { useEffect, useState } from 'react';

import type { UseFontsReady } from './types';

const families = ['Pretendard-Bold', 'Pretendard-SemiBold', 'Pretendard-Regular'];

/** The page declares the fonts and loads them ahead of the script. */
export const useFontsReady: UseFontsReady = () => {
  const [ready, setReady] = useState(false);
  useEffect(() => {
    void Promise.allSettled(families.map((family) => document.fonts.load(`16px ${family}`, '가'))).then(() =>
      setReady(true),
    );
  }, []);
  return ready;
};
