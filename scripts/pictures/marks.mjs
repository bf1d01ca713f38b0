// The product's own marks, and those of the sign-in providers.
import { glyph, placed } from './phosphor.mjs';
import { blue, circle, group, ink, line, mid, path, picture, red, tag, unscaled, white } from './svg.mjs';

/**
 * Number() drops the zeros that toFixed leaves, so 7.80 is written as 7.8 in the path.
 */
const round = (number) => Number(number.toFixed(2));

/** A thick ring, open to the right, around a speech bubble; `reach` is its outer radius. */
export function ring(cx, cy, reach) {
  // `radius` is a share of `reach`, not a length. Angles start at the right and grow clockwise,
  // since y points down: at(1, -38) lies on the outer edge at the upper right.
  const at = (radius, degrees) => {
    const angle = (degrees * Math.PI) / 180;
    return `${round(cx + radius * reach * Math.cos(angle))} ${round(cy + radius * reach * Math.sin(angle))}`;
  };
  // `end` is a [radius, degrees] pair for at(); `large` and `sweep` are the SVG arc flags, where
  // sweep 1 runs clockwise on the screen.
  const arc = (radius, end, large, sweep) =>
    `A${round(radius * reach)} ${round(radius * reach)} 0 ${large} ${sweep} ${at(...end)}`;
  const inner = 0.56;
  // Half the ring's thickness: (1 - 0.56) / 2 = 0.22. An arc of this radius joins the outer edge
  // to the inner one as an exact half circle, so the ends stay round if `inner` changes.
  const cap = (1 - inner) / 2;
  // One closed contour: the long way round the outside (284 degrees), a round end, then back along
  // the inside. The two straight lines near 137 degrees reach out to 0.8 of the radius, still
  // within the ring, and give the hollow its tail. The last inner arc runs from 152 to 322
  // degrees, 170 in all, so its large flag must be 0.
  return [
    `M${at(1, -38)}`,
    arc(1, [1, 38], 1, 0),
    arc(cap, [inner, 38], 0, 0),
    arc(inner, [inner, 112], 0, 1),
    `L${at(0.8, 137)}L${at(inner, 152)}`,
    arc(inner, [inner, -38], 0, 1),
    arc(cap, [1, -38], 0, 0),
    'Z',
  ].join('');
}

const evenOdd = { 'fill-rule': 'evenodd', 'clip-rule': 'evenodd' };

/** A rounded square from `edge` to `size - edge` as a path. */
export function squircle(size, edge) {
  // The corner is 0.3 of the side and `straight` is what two corners leave. With size 24 and edge
  // 2 the side is 20, the corner 6 and the straight part 8.
  const side = size - 2 * edge;
  const corner = round(side * 0.3);
  const straight = round(side - 2 * corner);
  const turn = (x, y) => `a${corner} ${corner} 0 0 1 ${x} ${y}`;
  return `M${edge + corner} ${edge}h${straight}${turn(corner, corner)}v${straight}${turn(-corner, corner)}h${-straight}${turn(-corner, -corner)}v${-straight}${turn(corner, -corner)}Z`;
}

/**
 * `make` wraps the finished shapes and is called with width, height and content. The ring's radius
 * follows the square rather than the picture: for size 24 and edge 2 it is 20 * 0.31 = 6.2.
 */
export function productMark(size, edge, make = picture) {
  const centre = size / 2;
  // Neither contour crosses itself, so the even-odd attributes do not alter what is filled; size
  // 104 only goes without them in its markup.
  const mark = path(ring(centre, centre, (size - 2 * edge) * 0.31), white, size === 104 ? {} : evenOdd);
  return make(size, size, path(squircle(size, edge), red, evenOdd) + mark);
}

// The letters of the word mark, each with its width, drawn as lines in a band from 4 to 30.
const letters = {
  Q: [26, 'M16 4a13 13 0 1 0 0 26a13 13 0 1 0 0 -26ZM19 21L28 30.500'],
  U: [22, 'M5 4V19a11 11 0 0 0 22 0V4'],
  O: [26, 'M16 4a13 13 0 1 0 0 26a13 13 0 1 0 0 -26Z'],
  R: [20, 'M5 30V4H15.500a7.500 7.500 0 0 1 0 15H5M15 19L24 30'],
  V: [24, 'M3 4L14.500 30L26 4'],
  E: [17, 'M21 4H5V30H21M5 17H19'],
  L: [16, 'M5 4V30H20'],
};

/**
 * The parameters give the size of the picture; inside the loop `width` is the letter's own and
 * hides the outer one.
 */
export function wordMark(width, height) {
  let x = 0;
  const drawn = 'QUORVEL'.split('').map((letter) => {
    const [width, outline] = letters[letter];
    const placed = group(`translate(${x} 0)`, line(outline, red, 6));
    // The gap of 10 follows each letter, the last one too. The seven letters bring x to 221, so
    // the view box below is 219 wide.
    x += width + 10;
    return placed;
  });
  return picture(width, height, drawn.join(''), `0 0 ${x - 2} 34`);
}

/**
 * Drawn for a box of 24 already, so these go into the picture without placed().
 */
const google = [
  [
    '#4285f4',
    'M22.560 12.250c0-.780-.070-1.530-.200-2.250H12v4.260h5.920a5.060 5.060 0 0 1-2.190 3.320v2.760h3.550c2.080-1.920 3.280-4.740 3.280-8.090Z',
  ],
  [
    '#34a853',
    'M12 23c2.970 0 5.460-.980 7.280-2.660l-3.550-2.760c-.980.660-2.240 1.050-3.730 1.050-2.870 0-5.300-1.940-6.160-4.540H2.180v2.850A11 11 0 0 0 12 23Z',
  ],
  ['#fbbc05', 'M5.840 14.090a6.600 6.600 0 0 1 0-4.180V7.060H2.180a11 11 0 0 0 0 9.880l3.660-2.850Z'],
  [
    '#ea4335',
    'M12 5.380c1.620 0 3.060.550 4.200 1.640l3.150-3.150A10.560 10.560 0 0 0 12 1 11 11 0 0 0 2.180 7.060l3.660 2.850C6.700 7.310 9.130 5.380 12 5.380Z',
  ],
];

/**
 * Library icons sit in a box of 256; at 24 / 256 the middle, 128, lands on 12.
 */
const icon = (name, colour, weight) => picture(24, 24, path(placed(glyph(name, weight), 24 / 256, 0, 0), colour));

// Ten seconds back and on: an arrow around the number.
const step = (turn) =>
  picture(
    48,
    48,
    group(turn, path(placed(glyph('arrow-clockwise'), 44 / 256, 2, 2), white)) +
      tag(
        'text',
        { x: 24, y: 28.5, fill: white, 'font-size': 12, 'font-family': 'Pretendard-Bold', 'text-anchor': 'middle' },
        '10',
      ),
  );

/**
 * The icon is 28 wide and starts at 10, which leaves 10 on the other side of 48. Without `isRound`
 * the ground is a squircle with no edge.
 */
const plan = (colour, name, isRound) =>
  picture(
    48,
    48,
    (isRound ? circle(24, 24, 24, colour) : path(squircle(48, 0), colour)) +
      path(placed(glyph(name, 'fill'), 28 / 256, 10, 10), white),
  );

/**
 * All of these are drawn when the module loads, reading icon files from disk, so a wrong icon name
 * fails on import, even for a module that needs just squircle(). The backward step mirrors its
 * arrow by x to 48 - x; the number stands outside that group and stays readable.
 */
export const marks = {
  IC_PLAYER_FIVE_SECOND_AFTER: step('translate(0 0)'),
  IC_PLAYER_FIVE_SECOND_BEFORE: step('translate(48 0) scale(-1 1)'),
  IC_PRICING_FREE_ROUND_XLARGE_ACTIVE: plan(blue, 'gift', true),
  IC_PRICING_FREE_SQUIRCLE_XLARGE_ACTIVE: plan(blue, 'gift'),
  IC_PRICING_PREMIUM_ROUND_XLARGE_ACTIVE: plan(red, 'diamond', true),
  IC_PRICING_PREMIUM_SQUIRCLE_XLARGE_ACTIVE: plan(red, 'diamond'),
  IC_AVATARS_PREMIUM_SPACE_LOGO_SMALL: productMark(24, 2, unscaled),
  IC_AVATARS_PREMIUM_SPACE_LOGO_MEDIUM: productMark(32, 3, unscaled),
  IC_AVATARS_PREMIUM_SPACE_LOGO_XXXXLARGE: productMark(104, 9, unscaled),
  IC_AVATARS_PREMIUM_SPACE_LOGO_XXLARGE: productMark(60, 0),
  IMG_QUORVEL_TEXT_LOGO_RED: wordMark(210, 34),
  IC_ACCOUNT_APPLE_LOGO_MEDIUM: icon('apple-logo', ink, 'fill'),
  IC_ACCOUNT_APPLE_WHITE_LOGO_MEDIUM: icon('apple-logo', white, 'fill'),
  IC_ACCOUNT_EMAIL_LOGO_MEDIUM: icon('envelope-simple', blue, 'fill'),
  IC_ACCOUNT_GOOGLE_LOGO_MEDIUM: picture(24, 24, google.map(([colour, part]) => path(part, colour)).join('')),
  IC_ACCOUNT_SSO_LOGO_MEDIUM: icon('key', mid, 'fill'),
};
