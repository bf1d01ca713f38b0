// Illustrations of empty states and notices, and the pictures that stand for people and contents.
import { ring } from './marks.mjs';
import { padlock } from './padlock.mjs';
import { glyph, placed } from './phosphor.mjs';
import {
  blue,
  box,
  circle,
  group,
  line,
  mid,
  orange,
  oval,
  pale,
  path,
  peach,
  picture,
  purple,
  red,
  tag,
  white,
  yellow,
} from './svg.mjs';

const dark = '#3d4458';
const grey = { 50: '#f2f3f7', 100: '#d7dbe7', 200: '#bcc4d8', 300: '#a2acc8', 400: '#8794b8' };
const sky = '#ecf6fe';

const edge = (stroke, width = 3) => ({
  stroke,
  'stroke-width': width,
  'stroke-linejoin': 'round',
  'stroke-linecap': 'round',
});
/** An icon of the library, `size` points high, with its upper left corner at x, y. */
export const icon = (name, x, y, size, colour, weight = 'fill') =>
  group(`translate(${x} ${y}) scale(${Number((size / 256).toFixed(4))})`, path(glyph(name, weight), colour));
const sheet = (x, y, width, height, stroke = grey[300], fill = white) =>
  box(x, y, width, height, 10, fill, edge(stroke));
const rows = (x, y, widths, colour = grey[100], gap = 12) =>
  widths.map((width, row) => box(x, y + row * gap, width, 6, 3, colour)).join('');
const spark = (x, y, colour, size = 5) =>
  path(
    `M${x} ${y - size}Q${x} ${y} ${x + size} ${y}Q${x} ${y} ${x} ${y + size}Q${x} ${y} ${x - size} ${y}Q${x} ${y} ${x} ${y - size}Z`,
    colour,
  );

const dashboard =
  sheet(14, 20, 92, 76, grey[300]) +
  line('M14 38H106', grey[300], 3) +
  circle(24, 29, 2.5, grey[200]) +
  circle(33, 29, 2.5, grey[200]) +
  box(28, 66, 12, 18, 4, grey[200]) +
  box(46, 54, 12, 30, 4, grey[300]) +
  box(64, 60, 12, 24, 4, grey[200]) +
  box(82, 48, 12, 36, 4, grey[400]);

const letter =
  oval(60, 104, 40, 5, grey[50]) +
  path('M18 52L54 24Q60 19 66 24L102 52V92Q102 100 94 100H26Q18 100 18 92Z', '#85d0ff', edge(dark)) +
  path('M30 36Q30 28 38 28H82Q90 28 90 36V70L60 88L30 70Z', white, edge(dark)) +
  rows(42, 42, [36, 26], grey[100], 13) +
  path('M18 54L60 82L102 54V92Q102 100 94 100H26Q18 100 18 92Z', '#63bbff', edge(dark)) +
  line('M20 98L50 76M100 98L70 76', dark, 3) +
  circle(93, 30, 13, red, edge(white)) +
  line('M87.500 30.500l4 4l7.500 -8', white, 3.5);

const search =
  oval(58, 108, 38, 5, grey[50]) +
  sheet(14, 22, 74, 78, dark, sky) +
  rows(26, 36, [30, 44], '#b9defb') +
  box(26, 64, 36, 14, 7, white, edge(dark, 2.5)) +
  [35, 44, 53].map((x) => circle(x, 71, 2.4, dark)).join('') +
  line('M88 88L104 104', dark, 12) +
  line('M90 90L103 103', orange, 6) +
  circle(76, 74, 20, white, edge(dark)) +
  circle(76, 74, 20, yellow, { opacity: 0.45 }) +
  line('M66 70Q69 62 77 61', white, 4) +
  spark(102, 34, red, 8) +
  spark(12, 14, blue, 5);

const quiz =
  oval(78, 146, 52, 6, grey[50]) +
  box(30, 24, 84, 116, 14, peach, edge(dark, 4)) +
  box(40, 36, 64, 94, 6, white, edge(dark, 3)) +
  box(54, 16, 36, 18, 8, yellow, edge(dark, 4)) +
  [54, 78, 102]
    .map(
      (y, row) =>
        box(48, y - 6, 13, 13, 4, row === 1 ? '#ffe8cd' : '#beffaf', edge(dark, 2.5)) +
        box(68, y - 3, row === 1 ? 20 : 28, 7, 3.5, grey[100]),
    )
    .join('') +
  line('M50.500 54.500l3 3l5 -6M50.500 102.500l3 3l5 -6', dark, 2.5) +
  group(
    'translate(-9 2) rotate(35 126 92)',
    box(118, 48, 16, 66, 3, yellow, edge(dark, 4)),
    path('M118 112H134L126 130Z', '#ffe8cd', edge(dark, 4)),
    box(118, 42, 16, 14, 5, '#ff7994', edge(dark, 4)),
  ) +
  spark(22, 60, purple, 8) +
  spark(138, 26, blue, 9);

const confetti = (pieces) =>
  pieces
    .map(([x, y, colour, turn]) =>
      turn === undefined
        ? circle(x, y, 3, colour)
        : group(`rotate(${turn} ${x} ${y})`, box(x - 2, y - 5, 4, 10, 2, colour)),
    )
    .join('');

const popper =
  path('M8 58L24 24Q38 28 42 42Z', yellow, edge(dark, 2.5)) +
  line('M17 41Q24 44 26 50M13 50Q16 51 17 54', red, 3) +
  path('M24 24Q22 19 28 21Q40 28 44 39Q46 45 41 42Q29 37 24 24Z', '#ffe8cd', edge(dark, 2.5)) +
  line('M36 22Q34 14 40 8M44 30Q52 28 56 32', purple, 3) +
  confetti([
    [26, 10, red],
    [50, 16, blue, 30],
    [56, 48, '#34c759', -30],
    [46, 52, peach],
    [58, 6, '#34c759'],
    [14, 16, blue, -20],
  ]);

const event =
  group('translate(14 30)', popper) +
  group('translate(264 30) scale(-1 1)', popper) +
  icon('trophy', 109, 20, 60, yellow) +
  icon('trophy', 109, 20, 60, dark, 'regular') +
  confetti([
    [92, 14, red, 20],
    [100, 64, blue, -30],
    [186, 18, purple, -20],
    [180, 66, '#34c759', 30],
    [139, 8, red],
    [96, 40, peach],
    [184, 42, blue],
    [120, 88, '#34c759'],
    [160, 90, peach],
  ]);

export const person = (ground, figure) =>
  circle(50, 50, 50, ground) +
  circle(50, 39, 16, figure) +
  path('M18 88C21 69 34 61 50 61S79 69 82 88C73 96 62 100 50 100S27 96 18 88Z', figure);

const thumbnail = (name, ground, colour, [width, height] = [108, 72], extra = '') =>
  tag(
    'svg',
    {
      xmlns: 'http://www.w3.org/2000/svg',
      width,
      height,
      viewBox: `0 0 ${width} ${height}`,
      preserveAspectRatio: 'xMidYMid slice',
      fill: 'none',
    },
    box(0, 0, width, height, undefined, ground) +
      extra +
      icon(name, width / 2 - height * 0.25, height * 0.17, height * 0.5, colour, name === 'link' ? 'bold' : 'fill'),
  );
const bubbles = (width, height, colour) =>
  circle(width * 0.08, height * 0.95, height * 0.34, colour, { opacity: 0.12 }) +
  circle(width * 0.96, height * 0.1, height * 0.42, colour, { opacity: 0.12 });

const thumbnails = Object.fromEntries(
  [
    ['ZOOM', 'video-camera', '#3fa1f7', '#ecf6fe'],
    ['VOD', 'play-circle', '#5b40d1', '#e9e5ff'],
    ['QUIZ', 'exam', '#e88d7b', '#fdf0eb'],
    ['NOTE', 'note', '#e683dc', '#fdebfb'],
    ['URL', 'link', '#34c9b2', '#e7fffa'],
  ].flatMap(([kind, name, strong, light]) => [
    [`IMG_THUMBNAIL_VISIBLE_${kind}_BLANK`, thumbnail(name, strong, white, [108, 72], bubbles(108, 72, white))],
    [`IMG_THUMBNAIL_HIDDEN_${kind}_BLANK`, thumbnail(name, light, strong, [108, 72], bubbles(108, 72, strong))],
  ]),
);

const kinds = [
  ['ANNOUNCEMENT', 'megaphone-simple', '#ff3d62'],
  ['COMMENT', 'chat-circle-dots', '#0a84ff'],
  ['FEEDBACK', 'chats-circle', '#f29888'],
  ['INTEREST', 'lightbulb', '#ff9500'],
  ['LIKE', 'heart', '#ff4438'],
  ['LIVE_SESSION', 'microphone', '#3fa1f7'],
  ['NOTE', 'note-pencil', '#12b878'],
  ['QUESTION', 'question', '#bf5af2'],
  ['SOLVED', 'check-circle', '#34c759'],
  ['SURVEY', 'clipboard-text', '#3cd5bc'],
  ['TOP', 'crown-simple', '#e0a800'],
  ['VOD', 'play', '#654ce6'],
  ['WONDER', 'question-mark', '#9085da', 'bold'],
];
const notifications = Object.fromEntries(
  kinds.map(([kind, name, colour, weight]) => [
    `IC_NOTIFICATION_CENTER_${kind}_XLARGE`,
    picture(48, 48, circle(24, 24, 24, colour) + icon(name, 11, 11, 26, white, weight)),
  ]),
);

const emptyAnswer =
  box(20, 6, 56, 72, 8, white, edge(grey[300])) +
  box(32, 2, 32, 12, 5, grey[200], edge(grey[300])) +
  rows(42, 26, [24, 18, 24], grey[100], 15) +
  [29, 44, 59].map((y) => circle(33, y, 3.5, undefined, edge(grey[300], 2))).join('') +
  group(
    'rotate(30 90 46)',
    box(85, 18, 10, 42, 2, grey[200], edge(grey[300])),
    path('M85 60H95L90 71Z', grey[100], edge(grey[300])),
  );

const scale =
  line('M4 3H288', grey[200], 1) +
  Array.from({ length: 11 }, (_, mark) => line(`M${4 + mark * 28.4} 3V${mark % 5 ? 8 : 11}`, grey[200], 1)).join('') +
  [0, 50, 100]
    .map((value) =>
      tag(
        'text',
        {
          x: 4 + value * 2.84,
          y: 25,
          fill: mid,
          'font-size': 11,
          'font-family': 'Pretendard-Regular',
          'text-anchor': value === 0 ? 'start' : value === 100 ? 'end' : 'middle',
        },
        `${value}%`,
      ),
    )
    .join('');

const conversation =
  box(14, 22, 70, 40, 14, white, edge(grey[300])) +
  path('M28 61V74L42 61Z', white, edge(grey[300])) +
  line('M29.500 60H41', white, 4) +
  rows(26, 33, [46, 30]) +
  box(42, 66, 64, 32, 14, grey[200]) +
  path('M92 96V108L80 96Z', grey[200]) +
  [62, 74, 86].map((x) => circle(x, 82, 3.5, white)).join('');

const board =
  sheet(14, 20, 92, 76) +
  icon('play-circle', 24, 32, 26, grey[300]) +
  rows(58, 36, [36, 24]) +
  icon('exam', 24, 62, 26, grey[300]) +
  rows(58, 68, [36, 24]);
const section = [22, 50, 78]
  .map((y, row) => sheet(14, y, 92, 22) + box(24, y + 8, 40 - row * 8, 6, 3, grey[200]))
  .join('');

/** Somebody talking, cut off at the waist. */
const talking = (x, y, hair, shirt, said) =>
  path(
    `M${x - 24} ${y + 62}V${y + 40}Q${x - 24} ${y + 22} ${x} ${y + 22}T${x + 24} ${y + 40}V${y + 62}Z`,
    shirt,
    edge(dark),
  ) +
  circle(x, y, 17, '#f8ceb5', edge(dark)) +
  path(
    `M${x - 17} ${y}C${x - 20} ${y - 26} ${x + 20} ${y - 26} ${x + 17} ${y}Q${x + 4} ${y - 2} ${x - 2} ${y - 9}Q${x - 8} ${y - 2} ${x - 17} ${y}Z`,
    hair,
    edge(dark),
  ) +
  circle(x - 6, y + 4, 2, dark) +
  circle(x + 6, y + 4, 2, dark) +
  line(`M${x - 4} ${y + 9}q4 4 8 0`, dark, 2) +
  (said
    ? box(x - 22, y - 54, 44, 26, 12, white, edge(dark)) +
      [-9, 0, 9].map((at) => circle(x + at, y - 41, 2.6, said)).join('')
    : '');
export const talkers =
  talking(44, 84, '#b07f64', '#63bbff', red) +
  talking(132, 84, '#4b4b4b', peach, blue) +
  talking(88, 90, '#e0a800', '#47e6a4', purple);

const locked = picture(120, 120, padlock(grey[100], grey[300], white), '0 0 121 120');

const caret = (name, size, colour, weight) =>
  picture(size, size, path(placed(glyph(name, weight), size / 256, 0, 0), colour));

export const scenes = {
  ...thumbnails,
  ...notifications,
  IC_NOTIFICATION_CENTER_QUORVEL_XLARGE: picture(48, 48, circle(24, 24, 24, red) + path(ring(24, 24, 13), white)),
  IMG_THUMBNAIL_VISIBLE_QUIZ_BLANK_LARGE: thumbnail('exam', '#e88d7b', white, [390, 200], bubbles(390, 200, white)),
  ILLUSTRATIONS_BLANK_DASHBOARD: picture(120, 120, dashboard),
  ILLUSTRATIONS_BLANK_NOTIFICATION: picture(120, 120, letter),
  ILLUSTRATIONS_BLANK_SEARCH: picture(120, 120, search),
  ILLUSTRATIONS_BLANK_QUIZ: picture(160, 160, quiz),
  ILLUSTRATIONS_SMALL_BLANK_BLOCKED: locked,
  ILLUSTRATIONS_EVENT_SMALL_ACTIVE: picture(278, 100, event),
  Illustrations_Small_Event_Left: picture(64, 64, popper),
  Illustrations_Small_Event_Right: picture(64, 64, group('translate(64 0) scale(-1 1)', popper)),
  IC_AVATARS_DELETED_ACCOUNT: picture(
    28,
    28,
    person(grey[100], grey[200]) + line('M42 31L58 47M58 31L42 47', white, 5),
    '0 0 100 100',
  ),
  IC_AVATAR_UNKNOWN_EXTRA_EXTRA_EXTRA_LARGE: picture(60, 60, person(grey[50], grey[200]), '0 0 100 100'),
  IC_PROFILE_ROUND: picture(
    51,
    16,
    path('M0 16C9 16 8.500 11 13 6C16.500 2 20.500 0 25.500 0S34.500 2 38 6C42.500 11 42 16 51 16Z', white),
  ),
  BUBBLE_TAIL: picture(
    20,
    20,
    path('M20 0V14C14 20 6 20.500 1.500 19.500C0.500 19.200 0.300 18 1.200 17.500C6 14 8 8 8 0Z', '#eff0f3'),
  ),
  IMG_VISUAL_EMPTY_SURVEY_ANSWER_112x84: picture(112, 84, emptyAnswer),
  IMG_VISUAL_NOT_PERMISSION_SURVEY_64x84: picture(64, 84, padlock(grey[100], grey[300], white), '14 6 92 108'),
  IMG_VISUAL_PROGRESS_SURVEY_ANSWER_292x31: picture(292, 31, scale),
  ILLUSTRATIONS_BLANK_CHAT: picture(120, 120, conversation),
  ILLUSTRATIONS_BLANK_COURSEWORK: picture(120, 120, board),
  ILLUSTRATIONS_BLANK_SECTION: picture(120, 120, section),
  ILLUSTRATIONS_BLANK_DESCRIPTION: picture(
    120,
    120,
    sheet(24, 14, 72, 92) + rows(36, 30, [48, 40, 48, 28, 44], grey[200]),
  ),
  ILLUSTRATIONS_BLANK_DESCRIPTION_1: picture(
    120,
    120,
    sheet(24, 14, 72, 92) + icon('image', 34, 22, 52, grey[200]) + rows(36, 78, [48, 30]),
  ),
  ILLUSTRATIONS_BLANK_DESCRIPTION_2: picture(
    120,
    120,
    sheet(24, 14, 72, 92) + icon('link', 34, 22, 52, grey[200], 'bold') + rows(36, 78, [48, 30]),
  ),
  ILLUSTRATIONS_BLANK_DESCRIPTION_3: picture(
    120,
    120,
    sheet(24, 14, 72, 92) + icon('paperclip', 34, 22, 52, grey[200], 'bold') + rows(36, 78, [48, 30]),
  ),
  ILLUSTRATIONS_BLANK_DESCRIPTION_4: picture(
    120,
    120,
    sheet(24, 14, 72, 92) + icon('video-camera', 34, 22, 52, grey[200]) + rows(36, 78, [48, 30]),
  ),
  ILLUSTRATIONS_DOWN_ARROW_INACTIVE: picture(120, 120, icon('arrow-fat-down', 20, 20, 80, grey[200])),
  Illustrations_Large_Blank_Img_Notification: picture(120, 120, icon('bell', 18, 18, 84, grey[200])),
  IMG_VISUAL_GROUP_TALKING_176x146: picture(176, 146, talkers),
  IMG_VISUAL_RESET_PW_128x128: picture(128, 128, search, '0 0 120 120'),
  IMG_DANCING4_COLOR_TYPE1_272: picture(272, 272, talkers, '-6 -22 188 188'),
  ic_caret_left: caret('caret-left', 24, '#4b4b4b'),
  ic_caret_right: caret('caret-right', 24, '#4b4b4b'),
  rightArrowSurvey: caret('caret-right', 18, pale, 'bold'),
};
