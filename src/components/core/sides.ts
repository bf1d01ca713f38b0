/** A distance for all four sides, or for some of them; the others are 0. */
export type Sides = number | { left?: number; right?: number; top?: number; bottom?: number };

/** For a field: the ring around a focused one lies outside the lines of the page. */
export const ring = { left: -4, right: -4 };

function four(sides: Sides = 0) {
  if (typeof sides === 'number') return { left: sides, right: sides, top: sides, bottom: sides };
  const { left = 0, right = 0, top = 0, bottom = 0 } = sides;
  return { left, right, top, bottom };
}

export function extractMargin(margin?: Sides) {
  const { left, right, top, bottom } = four(margin);
  return { marginLeft: left, marginRight: right, marginTop: top, marginBottom: bottom };
}

export function extractPadding(padding?: Sides) {
  const { left, right, top, bottom } = four(padding);
  return { paddingTop: top, paddingBottom: bottom, paddingLeft: left, paddingRight: right };
}
