import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useLayoutEffect, useState } from 'react';

import { createLoader, type Load } from './loader';

interface Loading<T> extends Load<T> {
  /** What the answer belongs to (a space, a filter). Another one loads anew; null loads nothing. */
  of?: unknown;
  /** Loads again after so many milliseconds, over and over. */
  every?: number;
}

const EVERYTHING = 'everything';

function useLoader<T>(options: Loading<T>) {
  const { of = EVERYTHING, every } = options;
  const [loader] = useState(() => createLoader(options));
  useLayoutEffect(() => loader.want(options));
  /** What has been loaded once, well or not. */
  const [loaded, setLoaded] = useState<{ of: unknown }>();
  const [isPulled, setPulled] = useState(false);

  const begin = useCallback(() => {
    if (of === null) return undefined;
    void loader.reload().then(() => setLoaded({ of }));
    const timer = every && setInterval(() => void loader.refresh(), every);
    return () => {
      clearInterval(timer);
      loader.drop();
    };
  }, [loader, of, every]);

  return {
    begin,
    /** The first load of what is wanted has not ended yet. */
    isLoading: of !== null && loaded?.of !== of,
    reload: loader.reload,
    /** Forgets an answer under way that can't know yet what the user has just changed. */
    drop: loader.drop,
    /** For the pull to refresh of a list. */
    pull: {
      refreshing: isPulled,
      onRefresh: () => {
        setPulled(true);
        void loader.reload().finally(() => setPulled(false));
      },
    },
  };
}

/** Loads each time the screen gains focus, and while it has focus. */
export function useLoad<T>(options: Loading<T>) {
  const { begin, ...loading } = useLoader(options);
  useFocusEffect(begin);
  return loading;
}

/** Loads from the first drawing of a component to its last, whatever lies on top of it. */
export function useBackgroundLoad<T>(options: Loading<T>) {
  const { begin, ...loading } = useLoader(options);
  useEffect(begin, [begin]);
  return loading;
}
