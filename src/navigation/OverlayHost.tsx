import { isValidElement } from 'react';
import { StyleSheet, View } from 'react-native';

import { layers } from '../services/overlays/layers';
import { LeaveOverlay } from '../services/overlays/leaveOverlay';
import { rootViews, RootViewManager } from '../services/overlays/RootViewManager';
import type { NamedView, NamedViews, RootView } from '../services/overlays/types';
import { useAtomValue } from '../state';
import { overlayDrawings } from './overlayDrawings';

function draw<Name extends keyof NamedViews>({ name, props }: { name: Name; props: NamedViews[Name] }) {
  const Drawing = overlayDrawings[name]();
  return <Drawing {...props} />;
}

const isNamed = (view: RootView['view']): view is NamedView => !isValidElement(view);

const isToast = (view: RootView['view']) => isNamed(view) && view.name === 'toast';

/**
 * Draws the overlays above every screen: the newest on top, but no dialog or sheet over a toast. The screens' own
 * sheets lie under them all.
 */
export function OverlayHost() {
  const views = useAtomValue(rootViews);
  const sheets = useAtomValue(layers);
  return (
    <>
      {sheets.map(({ id, content }) => (
        <View key={id} style={styles.layer} pointerEvents="box-none">
          {content}
        </View>
      ))}
      {views.map(({ id, view }) => (
        <View key={id} style={[styles.layer, isToast(view) && styles.top]} pointerEvents="box-none">
          <LeaveOverlay value={() => RootViewManager.hideRootView(id)}>
            {isNamed(view) ? draw(view) : view}
          </LeaveOverlay>
        </View>
      ))}
    </>
  );
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, zIndex: 1 },
  top: { zIndex: 2 },
});
