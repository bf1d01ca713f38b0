import { useSyncExternalStore } from 'react';
import { Svg } from 'react-native-svg';

import type { Drawing, DrawingProps } from './types';

let read: ((name: string) => Drawing) | undefined;
const waiting = new Set<() => void>();
const known = new Map<string, Drawing>();

// All drawings are one file of their own, so that the start stays small. It is asked for as soon as a screen
// names a picture; until it is there a picture is an empty box of its size.
import('./drawings').then(
  (file) => {
    read = file.readDrawing;
    for (const redraw of waiting) redraw();
  },
  (error: unknown) => console.error('The drawings could not be loaded', error),
);

function subscribe(redraw: () => void) {
  waiting.add(redraw);
  return () => waiting.delete(redraw);
}

export function drawing(name: string): Drawing {
  const earlier = known.get(name);
  if (earlier) return earlier;
  const made = {
    default: function LaterDrawing(props: DrawingProps) {
      const Drawn = useSyncExternalStore(subscribe, () => read)?.(name).default ?? Svg;
      return <Drawn {...props} />;
    },
  };
  known.set(name, made);
  return made;
}
