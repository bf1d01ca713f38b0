import { isValidElement, useEffect, useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Boundary } from '../components/core/Boundary';
import { outOfReach } from '../components/core/outOfReach';
import { holdTabKey } from '../platform/tabKey';
import { layers, takeDown } from '../services/overlays/layers';
import { OverlayPlace } from '../services/overlays/place';
import { isToast, rootViews, RootViewManager } from '../services/overlays/RootViewManager';
import type { NamedView, NamedViews, RootView } from '../services/overlays/types';
import { useAtomValue } from '../state';
import { overlayDrawings } from './overlayDrawings';

function draw<Name extends keyof NamedViews>({ name, props }: { name: Name; props: NamedViews[Name] }) {
  const Drawing = overlayDrawings[name]();
  return <Drawing {...props} />;
}

const isNamed = (view: RootView['view']): view is NamedView => !isValidElement(view);

/**
 * Draws the overlays above the screens: the newest on top, but no dialog or sheet over a toast. The screens' own sheets
 * lie under them all. Neither a screen reader nor the Tab key gets below the topmost that is open.
 */
export function OverlayHost({ children }: { children: ReactNode }) {
  const views = useAtomValue(rootViews);
  const sheets = useAtomValue(layers);
  const [covering, setCovering] = useState<readonly string[]>([]);
  const places = [
    ...sheets.map(({ id, content }) => ({ id, content, leave: () => takeDown(id), isOnTop: false })),
    ...views.map(({ id, view }) => ({
      id: String(id),
      content: isNamed(view) ? draw(view) : view,
      leave: () => RootViewManager.hideRootView(id),
      isOnTop: isToast(view),
    })),
  ];
  const top = places.map(({ id }) => covering.includes(id)).lastIndexOf(true);
  const isCovered = top >= 0;
  useEffect(() => (isCovered ? holdTabKey() : undefined), [isCovered]);
  return (
    <>
      <View style={styles.screens} collapsable={false} {...outOfReach(isCovered)}>
        {children}
      </View>
      {places.map(({ id, ...place }, index) => (
        <Place key={id} id={id} {...place} isCovered={index < top && !place.isOnTop} setCovering={setCovering} />
      ))}
    </>
  );
}

interface PlaceProps {
  id: string;
  content: ReactNode;
  leave: () => void;
  isOnTop: boolean;
  isCovered: boolean;
  setCovering: (change: (ids: readonly string[]) => readonly string[]) => void;
}

function Place({ id, content, leave, isOnTop, isCovered, setCovering }: PlaceProps) {
  const [place] = useState(() => ({
    leave,
    cover: () => {
      setCovering((ids) => [...ids, id]);
      return () => setCovering((ids) => ids.filter((other) => other !== id));
    },
  }));
  return (
    <View
      style={[styles.layer, isOnTop && styles.top]}
      pointerEvents="box-none"
      collapsable={false}
      {...outOfReach(isCovered)}
    >
      <OverlayPlace value={place}>
        <Boundary>{content}</Boundary>
      </OverlayPlace>
    </View>
  );
}

const styles = StyleSheet.create({
  screens: { flex: 1 },
  layer: { ...StyleSheet.absoluteFill, zIndex: 1 },
  top: { zIndex: 2 },
});
