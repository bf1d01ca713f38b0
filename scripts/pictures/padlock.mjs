import { placed } from './phosphor.mjs';
import { box, path } from './svg.mjs';

const body = (x, y) => `M${x + 8} ${y}h58a8 8 0 0 1 8 8v40a8 8 0 0 1 -8 8h-58a8 8 0 0 1 -8 -8v-40a8 8 0 0 1 8 -8Z`;

/**
 * A padlock in a box of 121 by 120: a shackle, two bodies, the lower one its shadow, and a keyhole.
 * Another size moves it first and then scales it.
 */
export function padlock(shadow, metal, hole, scale = 1, shift = 0) {
  const at = (number) => Number((number * scale).toFixed(3));
  const turned = (x, y, width, height) => {
    const [left, top] = [at(x + shift), at(y)];
    return box(left, top, at(width), at(height), at(Math.min(width, height) / 2), hole, {
      transform: `rotate(90 ${left} ${top})`,
    });
  };
  const drawn = (outline) => placed(outline, scale, shift * scale, 0);
  return [
    path(drawn('M84 50V38C84 24.700 73.300 14 60 14C46.700 14 36 24.700 36 38V50'), undefined, {
      stroke: metal,
      'stroke-width': at(10),
    }),
    path(drawn(body(29, 52)), shadow),
    path(drawn(body(23, 46)), metal),
    turned(67, 62, 14, 14),
    turned(63, 72, 18, 6),
  ].join('');
}
