import { NavigationContext } from '@react-navigation/native';
import { use, useId, useLayoutEffect, useState, type ReactNode } from 'react';

import { layers } from '../../services/overlays/layers';
import { store } from '../../state';
import { ContainerColors } from '../core/colors';
import { ModalLayer, type ModalLayerProps } from '../core/ModalLayer';

/** Draws its content above every screen, bars included, for as long as it is drawn itself. */
function Above({ children }: { children: ReactNode }) {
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

const SLIDE = { in: 400, out: 400 };
const backdrop = { ...SLIDE, color: ContainerColors.dimmed };

/** The layer of a sheet that a screen opens above itself. Closed, nothing of it is left. */
export function SheetLayer({ onGone, ...props }: Omit<ModalLayerProps, 'motion' | 'place' | 'time' | 'backdrop'>) {
  const [isShown, setShown] = useState(props.isOpen);
  if (props.isOpen && !isShown) setShown(true);
  const leave = () => {
    setShown(false);
    onGone?.();
  };
  return isShown ? (
    <Above>
      <ModalLayer {...props} motion="slide" place="bottom" time={SLIDE} backdrop={backdrop} onGone={leave} />
    </Above>
  ) : null;
}
