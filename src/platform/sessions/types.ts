import type { RefCallback } from 'react';
import type { View } from 'react-native';

/** Records how the app is used, as schematic drawings of its screens. What people type is never in them. */
export interface Sessions {
  start(): void;
  /** For a view that is left out too: what people say to each other. One that only lays out would have nothing to hide. */
  hidden: { ref: RefCallback<View>; collapsable: false };
}
