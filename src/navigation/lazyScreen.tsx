import { lazy, Suspense, useState, type ComponentType } from 'react';

import { SpinnerScreen } from '../components/QuorvelDesign';

/** A screen whose code is fetched when it is first shown. One that is there already is drawn at once. */
export function lazyScreen<Props extends object>(load: () => Promise<ComponentType<Props>>) {
  let loaded: ComponentType<Props> | undefined;
  const Lazy = lazy(async () => {
    loaded = await load();
    return { default: loaded };
  });
  return function LazyScreen(props: Props) {
    const [Screen] = useState<ComponentType<Props>>(() => loaded ?? (Lazy as ComponentType<Props>));
    return (
      <Suspense fallback={<SpinnerScreen />}>
        <Screen {...props} />
      </Suspense>
    );
  };
}
