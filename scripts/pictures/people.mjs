// Four people before a light-blue square: the logo of a free space. Drawn in a box of 104 by 104.
import { squircle } from './marks.mjs';
import { disc } from './outlines.mjs';
import { placed } from './phosphor.mjs';
import { path, tag, unscaled } from './svg.mjs';

/**
 * Only a record: peopleLogo() turns it into a path later. `more` holds further attributes, such as
 * opacity.
 */
const fill = (d, colour, more) => ({ d, fill: colour, ...more });
/**
 * The stroke width is handed on as it is, while the outline gets scaled, so these lines stay 0.3
 * thick at every size.
 */
const thin = (d, stroke) => ({
  d,
  stroke,
  'stroke-width': 0.3,
  'stroke-miterlimit': 10,
  'stroke-linecap': 'round',
  'stroke-linejoin': 'round',
});
/**
 * A record as well, not the group() of svg.mjs; peopleLogo() draws it as a g element around its
 * members.
 */
const group = (...members) => ({ members });

/** Eleven outlines of somebody behind; x, y is the middle of the face. */
const behind = (x, y, look) => [
  fill(
    `M${x - 11} ${y + 2}C${x - 13} ${y - 17} ${x + 13} ${y - 17} ${x + 11} ${y + 2}C${x + 13} ${y + 12} ${x + 9} ${y + 14} ${x} ${y + 14}S${x - 13} ${y + 12} ${x - 11} ${y + 2}Z`,
    look.hair,
  ),
  fill(
    `M${x - 17} ${y + 72}V${y + 28}C${x - 17} ${y + 18} ${x - 9} ${y + 15} ${x} ${y + 15}S${x + 17} ${y + 18} ${x + 17} ${y + 28}V${y + 72}Z`,
    look.shirt,
  ),
  fill(`M${x - 4} ${y + 7}H${x + 4}V${y + 15}A4 4 0 0 1 ${x - 4} ${y + 15}Z`, '#F4CAAC'),
  fill(`M${x - 9} ${y - 2}A9 9 0 0 1 ${x + 9} ${y - 2}V${y + 1}A9 10 0 0 1 ${x - 9} ${y + 1}Z`, look.skin),
  fill(`${disc(x - 9, y + 1, 2)}${disc(x + 9, y + 1, 2)}`, look.skin),
  fill(
    `M${x - 9.5} ${y - 1}C${x - 12} ${y - 15} ${x + 12} ${y - 15} ${x + 9.5} ${y - 1}C${x + 6} ${y - 2} ${x + 2} ${y - 4} ${x - 1} ${y - 7}C${x - 3} ${y - 4} ${x - 6} ${y - 2} ${x - 9.5} ${y - 1}Z`,
    look.hair,
  ),
  fill(disc(x - 3.5, y + 1.5, 0.9), '#4B4B4B'),
  fill(disc(x + 3.5, y + 1.5, 0.9), '#4B4B4B'),
  thin(`M${x - 2} ${y + 6}C${x - 1} ${y + 7.5} ${x + 1} ${y + 7.5} ${x + 2} ${y + 6}`, '#966045'),
  fill(
    `M${x - 6} ${y + 15.5}L${x} ${y + 21}L${x + 6} ${y + 15.5}L${x + 3.5} ${y + 14}L${x} ${y + 17.5}L${x - 3.5} ${y + 14}Z`,
    look.collar,
  ),
  fill(`${disc(x - 6, y + 4, 1.4)}${disc(x + 6, y + 4, 1.4)}`, look.cheek),
];

/** Thirteen outlines of somebody in front. */
const before = (x, y, look) => [
  fill(
    `M${x - 13} ${y + 3}C${x - 15} ${y - 19} ${x + 15} ${y - 19} ${x + 13} ${y + 3}C${x + 15} ${y + 15} ${x + 10} ${y + 16} ${x} ${y + 16}S${x - 15} ${y + 15} ${x - 13} ${y + 3}Z`,
    look.hair,
  ),
  fill(
    `M${x - 19} ${y + 60}V${y + 32}C${x - 19} ${y + 21} ${x - 10} ${y + 17} ${x} ${y + 17}S${x + 19} ${y + 21} ${x + 19} ${y + 32}V${y + 60}Z`,
    look.shirt,
  ),
  fill(`M${x - 5} ${y + 8}H${x + 5}V${y + 17}A5 5 0 0 1 ${x - 5} ${y + 17}Z`, look.skin),
  fill(
    `M${x - 5} ${y + 10}C${x - 2} ${y + 14} ${x + 2} ${y + 14} ${x + 5} ${y + 10}V${y + 13}C${x + 2} ${y + 16} ${x - 2} ${y + 16} ${x - 5} ${y + 13}Z`,
    '#F4CAAC',
  ),
  fill(
    `M${x - 10.5} ${y - 2}A10.500 10.500 0 0 1 ${x + 10.5} ${y - 2}V${y + 1}A10.500 11.500 0 0 1 ${x - 10.5} ${y + 1}Z`,
    look.skin,
  ),
  fill(`${disc(x - 10.5, y + 1, 2.3)}${disc(x + 10.5, y + 1, 2.3)}`, look.skin),
  fill(
    `M${x - 11} ${y}C${x - 14} ${y - 17} ${x + 14} ${y - 17} ${x + 11} ${y}C${x + 10} ${y - 5} ${x + 6} ${y - 7} ${x + 3} ${y - 8}C${x - 2} ${y - 4} ${x - 8} ${y - 4} ${x - 11} ${y}Z`,
    look.hair,
  ),
  fill(disc(x - 4, y + 1.5, 1.1), '#4B4B4B'),
  fill(disc(x + 4, y + 1.5, 1.1), '#4B4B4B'),
  thin(
    `M${x - 6} ${y - 1.5}C${x - 5} ${y - 2.5} ${x - 3} ${y - 2.5} ${x - 2} ${y - 1.5}M${x + 2} ${y - 1.5}C${x + 3} ${y - 2.5} ${x + 5} ${y - 2.5} ${x + 6} ${y - 1.5}`,
    '#4B4B4B',
  ),
  thin(`M${x} ${y + 2}L${x - 0.8} ${y + 4}H${x + 0.5}`, '#966045'),
  fill(`M${x - 3.5} ${y + 6}H${x + 3.5}A3.500 3.500 0 0 1 ${x - 3.5} ${y + 6}Z`, '#fff'),
  fill(
    `M${x - 7} ${y + 18}L${x} ${y + 25}L${x + 7} ${y + 18}L${x + 4.5} ${y + 16}L${x} ${y + 21}L${x - 4.5} ${y + 16}Z`,
    look.collar,
  ),
];

/**
 * `side` is 1 or -1 and mirrors the shape: sleeve(38, 1) reaches right to about 49, sleeve(67, -1)
 * left to about 56. Both begin at the lower edge, 104.
 */
const sleeve = (x, side) =>
  `M${x} 104L${x + side * 3} 84C${x + side * 4} 79 ${x + side * 12} 80 ${x + side * 11} 86L${x + side * 9} 104Z`;
/**
 * Takes the same x and `side` as sleeve(), so that a hand and its sleeve fit when given equal
 * values. Its lower end, at 82, lies under the sleeve, which must therefore be drawn after it.
 */
const hand = (x, side) =>
  `M${x + side * 4} 82C${x} 76 ${x + side * 1} 71 ${x + side * 3} 71L${x + side * 4.5} 75V67C${x + side * 4.5} 65 ${x + side * 7} 65 ${x + side * 7} 67V73L${x + side * 8} 66.500C${x + side * 8.5} 64.500 ${x + side * 10.5} 65 ${x + side * 10.3} 67L${x + side * 10} 73.500L${x + side * 11.6} 69C${x + side * 12.4} 67.400 ${x + side * 14.2} 68.200 ${x + side * 13.8} 70L${x + side * 11.5} 82Z`;

/**
 * The order is the order of painting, later entries covering earlier ones. Each shade over a shirt
 * has to follow its person and repeats that person's place: the first covers x 21 to 55 from y 64,
 * which is 38 - 17 to 38 + 17 from 36 + 28. The ids in url(#b), url(#h) and url(#i) are keys of
 * `shades` and are rewritten for each size.
 */
const people = [
  fill('M0 0H104V104H0Z', '#85D0FF'),
  ...behind(38, 36, { hair: '#777', skin: '#FFEADE', shirt: '#239178', collar: '#1B705A', cheek: '#FFA0A0' }),
  fill('M21 64H55V108H21Z', 'url(#b)', { opacity: 0.05 }),
  ...behind(69, 34, { hair: '#B07F64', skin: '#F8CEB5', shirt: '#F2F2F2', collar: '#AFBBC3', cheek: '#FF8383' }),
  fill('M52 62H86V108H52Z', 'url(#h)', { opacity: 0.1 }),
  thin('M69 56V100', '#9A9DA5'),
  ...before(27, 58, { hair: '#666', skin: '#F8CEB5', shirt: '#FBC54B', collar: '#FFB70D' }),
  ...before(78, 59, { hair: '#FFCB65', skin: '#FFEADE', shirt: '#2F80ED', collar: '#fff' }),
  fill('M8 92H98V108H8Z', 'url(#i)', { opacity: 0.1 }),
  { d: 'M13 84L33 104', stroke: '#333', 'stroke-width': 1, 'stroke-miterlimit': 10 },
  group(fill(hand(38, 1), '#F8CEB5')),
  group(fill(sleeve(38, 1), '#FBC54B')),
  group(fill(hand(67, -1), '#F4CAAC')),
  group(fill(sleeve(67, -1), '#2F80ED')),
  group(
    fill('M41 84C43 80 49 80 49 86L48.700 88L40.400 87Z', '#FFB70D'),
    fill('M64 84C62 80 56 80 56 86L56.300 88L64.600 87Z', '#fff'),
  ),
];

/**
 * `ends` holds x1, y1, x2, y2 in the same box of 104 as the people. A stop is an offset and a
 * colour; the bare [0] becomes a stop without attributes, for which SVG takes offset 0 and black.
 */
const shades = {
  b: {
    ends: [38, 108, 38, 64],
    stops: [
      [0],
      [0.089, '#212121'],
      [0.281, '#646464'],
      [0.465, '#9B9B9B'],
      [0.633, '#C6C6C6'],
      [0.783, '#E5E5E5'],
      [0.911, '#F8F8F8'],
      [1, '#fff'],
    ],
  },
  h: { ends: [86, 85, 52, 85], stops: [[0], [0.087, '#171717'], [0.724, '#BCBCBC'], [1, '#fff']] },
  i: { ends: [53, 108, 53, 92], stops: [] },
};
// The same array, not a copy: changing the stops of b changes those of i.
shades.i.stops = shades.b.stops;

/** `isSplit` draws the brows as two outlines; `frame` is what the people are cut off by. */
export function peopleLogo(size, edge, isSplit = false, frame = squircle(size, edge)) {
  // The part of the drawing from 9 to 95, 86 wide, is fitted between `edge` and `size - edge`.
  // With size 104 and edge 9 the scale is 1 and the shift 0; with edge 0 the scale is about 1.209
  // and the shift about -10.884.
  const scale = (size - 2 * edge) / 86;
  const shift = edge - 9 * scale;
  // Pictures that stand on one page of the browser must not share ids.
  const id = (name) => `${name}${size}`;
  // Calls itself for the members of a group. Stroked entries have no fill, hence the `?.`. The
  // pattern includes the closing bracket, so url(#b) becomes url(#b104) at size 104 while a colour
  // such as #fff is left alone.
  const drawn = ({ members, d, fill: colour, ...more }) =>
    members
      ? tag('g', {}, ...members.map(drawn))
      : path(
          placed(d, scale, shift, shift),
          colour?.replace(/#([bhi])\)/, (_, name) => `#${id(name)})`),
          more,
        );
  // The brows are found by how their outline begins: the person at 27, 58 starts them at 27 - 6
  // and 58 - 1.5, thus M21 56.5. Moving that person means changing this text too. The split drops
  // what precedes the first M, and each half gets its M back. The other person's brows stay one
  // outline.
  const parts = people.flatMap((part) => {
    const brows = isSplit && part.d?.startsWith('M21 56.5') ? part.d.split('M').slice(1) : [];
    return brows.length ? brows.map((brow) => ({ ...part, d: `M${brow}` })) : [part];
  });
  const inside = size - 2 * edge;
  // With mask-type alpha the frame's opacity decides what shows, not its colour. The mask is
  // needed because shirts and shades run on below 104, down to 119.
  const mask = tag(
    'mask',
    {
      id: id('a'),
      style: 'mask-type:alpha',
      maskUnits: 'userSpaceOnUse',
      x: edge,
      y: edge,
      width: inside,
      height: inside,
    },
    path(frame, '#fff'),
  );
  const gradients = Object.entries(shades).map(([name, { ends, stops }]) => {
    // Gradients in userSpaceOnUse do not follow the scaled outlines by themselves, so their ends
    // take the same scale and shift. At size 104 and edge 0 a y of 108 becomes 119.721.
    const [x1, y1, x2, y2] = ends.map((end) => Number((end * scale + shift).toFixed(3)));
    return tag(
      'linearGradient',
      { id: id(name), x1, y1, x2, y2, gradientUnits: 'userSpaceOnUse' },
      ...stops.map(([offset, colour]) => tag('stop', colour ? { offset, 'stop-color': colour } : {})),
    );
  });
  // The gradients may come after the shapes that use them, since ids are looked up in the whole
  // document.
  return unscaled(
    size,
    size,
    mask + tag('g', { mask: `url(#${id('a')})` }, ...parts.map(drawn)) + tag('defs', {}, ...gradients),
  );
}

/** The same people in a full square, for a picture file. */
export const peoplePicture = (size) => peopleLogo(size, 0, false, `M0 0H${size}V${size}H0Z`);
