import { useSyncExternalStore } from 'react';

import type { Drawing, DrawingProps } from './types';

let read: ((name: string) => Drawing) | undefined;
const waiting = new Set<() => void>();
const known = new Map<string, Drawing>();

// All drawings are one file of their own, so that the start stays small. It is asked for when the first picture
// stands; until it is there a picture is an empty box of its size.
let loading: Promise<void> | undefined;

async function load() {
  try {
    read = (await import('./drawings')).readDrawing;
    for (const redraw of waiting) redraw();
  } catch (error) {
    console.error('The drawings could not be loaded', error);
  }
}

function subscribe(redraw: () => void) {
  loading ??= load();
  waiting.add(redraw);
  return () => waiting.delete(redraw);
}

export function drawing(name: string): Drawing {
  const earlier = known.get(name);
  if (earlier) return earlier;
  const made = {
    default: function LaterDrawing(props: DrawingProps) {
      const Drawn = useSyncExternalStore(subscribe, () => read)?.(name).default;
      return Drawn ? <Drawn {...props} /> : <svg width={props.width} height={props.height} />;
    },
  };
  known.set(name, made);
  return made;
}
