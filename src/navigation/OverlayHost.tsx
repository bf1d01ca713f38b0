import { isValidElement, type ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';

import { rootViews } from '../services/overlays/RootViewManager';
import type { NamedView, NamedViews, RootView } from '../services/overlays/types';
import { useAtomValue } from '../state';

/** What the overlays that code asks for by name look like. */
const drawings: { [name in keyof NamedViews]?: ComponentType<NamedViews[name]> } = {};

function draw<Name extends keyof NamedViews>({ name, props }: { name: Name; props: NamedViews[Name] }) {
  const Drawing: ComponentType<NamedViews[Name]> | undefined = drawings[name];
  return Drawing && <Drawing {...props} />;
}

const isNamed = (view: RootView['view']): view is NamedView => !isValidElement(view);

/** Draws the overlays above every screen, the newest on top. */
export function OverlayHost() {
  const views = useAtomValue(rootViews);
  return views.map(({ id, view }) => (
    <View key={id} style={styles.layer} pointerEvents="box-none">
      {isNamed(view) ? draw(view) : view}
    </View>
  ));
}

const styles = StyleSheet.create({ layer: { ...StyleSheet.absoluteFill, zIndex: 1 } });
