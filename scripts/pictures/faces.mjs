// The emoji faces, drawn in a box of 100 by 100: the same features in colour and in grey.
import { box, circle, group, line, oval, path, picture, white } from './svg.mjs';

const colourful = {
  skin: '#fcd752',
  edge: '#e0a800',
  ink: '#3d4458',
  heart: '#ff4438',
  drop: '#63bbff',
  cheek: '#ff9500',
};
const grey = { skin: '#d7dbe7', edge: '#a2acc8', ink: '#6e7a9f', heart: '#8794b8', drop: '#a2acc8', cheek: '#a2acc8' };
const brand = { ...colourful, skin: '#ff4438', edge: '#ff4438', ink: white, cheek: '#fff' };
const greyBrand = { ...grey, skin: '#bcc4d8', edge: '#bcc4d8', ink: white, cheek: '#fff' };

const both = (...parts) => parts.join('') + group('translate(100 0) scale(-1 1)', ...parts);
const eyes = (look, y = 44) => both(oval(36, y, 4.5, 6, look.ink));
const cheeks = (look) => both(oval(25, 58, 6, 4, look.cheek, { opacity: 0.35 }));
const grin = (look, y = 56) =>
  path(`M30 ${y}H70Q68 ${y + 22} 50 ${y + 22}Q32 ${y + 22} 30 ${y}Z`, look.ink, {
    stroke: look.ink,
    'stroke-width': 3,
    'stroke-linejoin': 'round',
  }) + path(`M33 ${y + 1}H67L65.500 ${y + 7}H34.500Z`, look.ink === white ? look.skin : white);
const heart = (look) =>
  path(
    'M35 54C26 47 22 42 24 36.500C26.500 31 33 31.500 35 36.500C37 31.500 43.500 31 46 36.500C48 42 44 47 35 54Z',
    look.heart,
  );
const drop = (look) =>
  path('M80 22Q89 34 86.500 40Q84 45.500 78.500 44Q72.500 42 74 35Q75 30 80 22Z', look.drop, {
    stroke: white,
    'stroke-width': 2,
  });

const expressions = {
  smiling: (look) => eyes(look) + cheeks(look) + line('M34 59Q50 75 66 59', look.ink, 5),
  sad: (look) =>
    eyes(look, 46) + line('M36 70Q50 58 64 70', look.ink, 5) + both(line('M29 35Q34 31 40 32', look.ink, 4)),
  heartEyes: (look) => both(heart(look)) + grin(look, 59),
  winking: (look) =>
    oval(36, 43, 4.5, 6, look.ink) + line('M57 45Q64 38 71 45', look.ink, 5) + cheeks(look) + grin(look, 57),
  squinting: (look) => both(line('M29 36L41 43L29 50', look.ink, 5)) + grin(look, 57),
  sweating: (look) => eyes(look) + line('M37 64H63', look.ink, 5) + drop(look),
  downcast: (look) =>
    both(line('M29 45Q35 50 42 46', look.ink, 5)) + line('M38 67Q50 60 62 67', look.ink, 5) + drop(look),
};

const round = (look) => circle(50, 50, 43, look.skin, { stroke: look.edge, 'stroke-width': 3 });
const bubble = (look) =>
  path(
    'M50 8C74 8 92 25 92 48S74 88 50 88C44 88 38.500 87 33.500 85L15 92C12 93 9.500 90.500 10.500 87.500L16 71C11 64.500 8 56.500 8 48C8 25 26 8 50 8Z',
    look.skin,
  );

const face = (expression, look, size = 120, outline = round) =>
  picture(size, size, outline(look) + expressions[expression](look), '0 0 100 100');

/** A face that fills its square, for a profile. */
export const faceOn = (ground, expression, size) =>
  picture(
    size,
    size,
    box(0, 0, 100, 100, undefined, ground) +
      group(
        'translate(14 17) scale(0.72)',
        circle(50, 50, 46, white, { opacity: 0.55 }) + expressions[expression]({ ...colourful, skin: ground }),
      ),
    '0 0 100 100',
  );

export const faces = {
  ILLUSTRATIONS_SMILING_MEDIUM_ACTIVE: face('smiling', colourful),
  ILLUSTRATIONS_SMILING_MEDIUM_INACTIVE: face('smiling', grey),
  ILLUSTRATIONS_SMILING_LARGE_INACTIVE: face('smiling', grey),
  ILLUSTRATIONS_LARGE_BLANK_EMOJI_SMILING_GRAY: face('smiling', grey),
  ILLUSTRATIONS_SAD_MEDIUM_ACTIVE: face('sad', colourful),
  ILLUSTRATIONS_SAD_MEDIUM_INACTIVE: face('sad', grey),
  Illustrations_Large_Blank_Emoji_Sad_Gray: face('sad', grey),
  ILLUSTRATIONS_GRINNING_WITH_HEART_EYES_MEDIUM_ACTIVE: face('heartEyes', colourful),
  ILLUSTRATIONS_BLANK_GRINNING_WITH_HEART_EYES: face('heartEyes', colourful),
  Illustrations_Large_Blank_Emoji_Grinning_With_Heart_Eyes_Color: face('heartEyes', colourful),
  Illustrations_Large_Blank_Emoji_GrinningWithHeartEyes_Gray: face('heartEyes', grey),
  ILLUSTRATIONS_GRINNING_WITH_WINKING_MEDIUM_ACTIVE: face('winking', colourful),
  ILLUSTRATIONS_GRINNING_WITH_WINKING_MEDIUM_INACTIVE: face('winking', grey),
  Illustrations_Large_Blank_Emoji_GrinningWithWinking_Color: face('winking', colourful),
  Illustrations_Large_Blank_Emoji_GrinningWithWinking_Gray: face('winking', grey),
  ILLUSTRATIONS_GRINNING_SQUINTING_MEDIUM_ACTIVE: face('squinting', colourful),
  ILLUSTRATIONS_GRINNING_SQUINTING_MEDIUM_INACTIVE: face('squinting', grey),
  ILLUSTRATIONS_BLANK_DOWNCAST_WITH_SWEAT: face('downcast', colourful),
  ILLUSTRATIONS_DOWNCAST_WITH_SWEAT_MEDIUM_ACTIVE: face('downcast', colourful),
  ILLUSTRATIONS_BLANK_EMOJI_SWEATING_GRAY: face('sweating', grey),
  Illustrations_Large_Blank_Emoji_Quorvel_Color: face('smiling', brand, 120, bubble),
  ILLUSTRATIONS_LARGE_BLANK_EMOJI_QUORVEL_GRAY: face('smiling', greyBrand, 120, bubble),
  ILLUSTRATIONS_MAIN_MEDIUM_ACTIVE: face('winking', brand, 120, bubble),
  IC_EMOTIONS_2: face('smiling', colourful, 24),
  IC_EMOTIONS_4: face('winking', colourful, 24),
  IC_EMOTIONS_6_ON: face('heartEyes', colourful, 24),
  IC_EMOTIONS_7: face('squinting', colourful, 24),
  IC_EMOTIONS_8: face('sweating', colourful, 24),
  IC_EMOTIONS_9: face('sad', colourful, 24),
  IC_EMOTIONS_MODAL_DANGER_ACTIVE: face('sweating', colourful, 48),
  IC_EMOTIONS_MODAL_DIALOGUE_ACTIVE: face('smiling', colourful, 48),
  IC_EMOTIONS_MODAL_PASSIVE_ACTIVE: face('downcast', colourful, 48),
  IC_EMOTIONS_MODAL_TEARS_ACTIVE: face('sad', colourful, 48),
};
