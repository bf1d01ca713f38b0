import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useEffectEvent, useId, useLayoutEffect } from 'react';

import { layers, takeDown } from '../../services/overlays/layers';
import { store } from '../../state';
import { ContainerColors } from '../core/colors';
import { ModalLayer, type ModalLayerProps } from '../core/ModalLayer';

const SLIDE = { in: 400, out: 400 };
const backdrop = { ...SLIDE, color: ContainerColors.dimmed };

/** The layer of a sheet that a screen opens above itself, bars included. Closed, nothing of it is left. */
export function SheetLayer(props: Omit<ModalLayerProps, 'motion' | 'place' | 'time' | 'backdrop'>) {
  const id = useId();
  const navigation = use(NavigationContext);
  useLayoutEffect(() => {
    const content = (
      <NavigationContext value={navigation}>
        <ModalLayer {...props} motion="slide" place="bottom" time={SLIDE} backdrop={backdrop} />
      </NavigationContext>
    );
    store.set(layers, (all) => {
      if (all.some((layer) => layer.id === id)) return all.map((layer) => (layer.id === id ? { id, content } : layer));
      return props.isOpen ? [...all, { id, content }] : all;
    });
  }, [id, navigation, props]);
  useLayoutEffect(() => () => takeDown(id), [id]);

  // It would lie above the screen that has opened.
  const dismiss = useEffectEvent(() => props.isOpen && props.onDismiss?.('back'));
  useEffect(() => navigation?.addListener('blur', () => void dismiss()), [navigation]);
  return null;
}
