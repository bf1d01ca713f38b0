import { NavigationContext } from '@react-navigation/native';
import { use, useId, useLayoutEffect, type ReactNode } from 'react';

import { layers } from '../../services/overlays/layers';
import { store } from '../../state';

/** Draws its content above every screen, bars included, for as long as it is drawn itself. */
export function Above({ children }: { children: ReactNode }) {
  const id = useId();
  const navigation = use(NavigationContext);

  useLayoutEffect(() => {
    const layer = { id, content: <NavigationContext value={navigation}>{children}</NavigationContext> };
    store.set(layers, (all) =>
      all.some((other) => other.id === id) ? all.map((other) => (other.id === id ? layer : other)) : [...all, layer],
    );
  }, [id, navigation, children]);
  useLayoutEffect(() => () => store.set(layers, (all) => all.filter((layer) => layer.id !== id)), [id]);
  return null;
}
