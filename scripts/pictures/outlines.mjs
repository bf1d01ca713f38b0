// Outlines of thick lines and simple shapes, for pictures that are a single filled path.
const round = (number) => Number(number.toFixed(3));
const point = (cx, cy, radius, degrees) => {
  const angle = (degrees * Math.PI) / 180;
  return `${round(cx + radius * Math.cos(angle))} ${round(cy + radius * Math.sin(angle))}`;
};

export const disc = (cx, cy, r) => `M${cx - r} ${cy}a${r} ${r} 0 1 0 ${2 * r} 0a${r} ${r} 0 1 0 ${-2 * r} 0Z`;

/** A ring's part from one angle clockwise to another (0 is the right, 90 below), with round ends. */
export function band(cx, cy, radius, width, from, to) {
  const outer = radius + width / 2;
  const inner = radius - width / 2;
  const isLarge = to - from > 180 ? 1 : 0;
  const cap = round(width / 2);
  return [
    `M${point(cx, cy, outer, from)}`,
    `A${outer} ${outer} 0 ${isLarge} 1 ${point(cx, cy, outer, to)}`,
    `A${cap} ${cap} 0 0 1 ${point(cx, cy, inner, to)}`,
    `A${round(inner)} ${round(inner)} 0 ${isLarge} 0 ${point(cx, cy, inner, from)}`,
    `A${cap} ${cap} 0 0 1 ${point(cx, cy, outer, from)}Z`,
  ].join('');
}

/** A disc with a bite taken out of it by another one. */
export function bitten(cx, cy, r, biteX, biteY, biteR) {
  const distance = Math.hypot(biteX - cx, biteY - cy);
  const towards = (Math.atan2(biteY - cy, biteX - cx) * 180) / Math.PI;
  const half = (Math.acos((r * r + distance * distance - biteR * biteR) / (2 * r * distance)) * 180) / Math.PI;
  return `M${point(cx, cy, r, towards + half)}A${r} ${r} 0 1 1 ${point(cx, cy, r, towards - half)}A${biteR} ${biteR} 0 0 0 ${point(cx, cy, r, towards + half)}Z`;
}

export const bar = (x, y, width, height) => {
  const r = Math.min(width, height) / 2;
  return `M${x + r} ${y}h${width - 2 * r}a${r} ${r} 0 0 1 ${r} ${r}v${height - 2 * r}a${r} ${r} 0 0 1 ${-r} ${r}h${2 * r - width}a${r} ${r} 0 0 1 ${-r} ${-r}v${2 * r - height}a${r} ${r} 0 0 1 ${r} ${-r}Z`;
};
