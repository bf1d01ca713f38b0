// Writes src/components/core/icons.ts: run it after a change with `node scripts/icons.mjs`.
import fs from 'node:fs';

// Name in the app: name in the library, or a frame with something in it.
const shapes = {
  xMark: 'x',
  arrowLeft: 'caret-left',
  arrowRight: 'caret-right',
  arrowUp: 'caret-up',
  arrowDown: 'caret-down',
  arrowDownInSquircle: { frame: 'square', inner: 'caret-down', scale: 0.56 },
  arrowOut: 'arrow-square-out',
  up: 'arrow-up',
  down: 'arrow-down',
  downArrowDash: 'arrow-line-down',
  twoVerticalArrow: 'arrows-down-up',
  twoCircleArrow: 'arrows-clockwise',
  threeBarWithArrow: 'sort-ascending',
  threeDash: 'list',
  threeDot: 'dots-three',
  dot: 'dot-outline',
  plus: 'plus',
  squircleInPlus: 'plus-square',
  rowsWithPlus: 'rows-plus-bottom',

  bubble: 'chat-circle',
  bubbleWithCrown: { frame: 'chat-circle', inner: 'crown-simple' },
  bubbleWithPencil: { frame: 'chat-circle', inner: 'pencil-simple' },
  bubbleWithPlus: { frame: 'chat-circle', inner: 'plus' },
  bubbleWithPin: { frame: 'chat-circle', inner: 'push-pin' },
  bubbleWithQuestionMark: { frame: 'chat-circle', inner: 'question-mark' },
  bubbleWithQuestionMarkDot: { frame: 'chat-circle', inner: 'seal-question' },
  bubbleWithSmile: { frame: 'chat-circle', inner: 'smiley' },
  bubbleWithTwoLines: 'chat-circle-text',
  twoBubbles: 'chats-circle',

  chat: 'chat-circle-dots',
  cards: 'cards',
  rectangleTwo: 'rows',
  bell: 'bell',
  bellAngled: 'bell-ringing',
  personInCircle: 'user-circle',
  screen: 'monitor-play',
  vote: 'clipboard-text',
  chartDonut: 'chart-donut',
  gear: 'gear-six',

  checkCircle: 'check-circle',
  checkSquare: 'check-square',
  square: 'square',
  circle: 'circle',
  filledCircleInCircle: 'radio-button',
  xInCircle: 'x-circle',
  information: 'info',
  warningBall: 'warning-circle',
  exclamationOctagon: 'warning-octagon',
  exclamationTriangle: 'warning',
  xmarkOctagon: { frame: 'octagon', inner: 'x' },
  slashedCircle: 'prohibit',

  clock: 'clock',
  clockOngoing: 'clock-countdown',
  ongoing: 'hourglass-medium',
  link: 'link',
  note: 'note',
  quiz: 'exam',
  vod: 'play-circle',
  zoom: 'video-camera',
  beaker: 'flask',

  applause: 'hands-clapping',
  curious: 'question',
  interest: 'lightbulb',

  airplane: 'paper-plane-tilt',
  book: 'book-open-text',
  camera: 'camera',
  clip: 'paperclip',
  coolFace: 'sunglasses',
  chain: 'link-simple',
  crosshatch: 'hash',
  diamond: 'diamond',
  filter: 'funnel',
  folder: 'folder-simple',
  globe: 'globe',
  key: 'key',
  letter: 'envelope-simple',
  lightning: 'lightning',
  lock: 'lock-simple',
  lockWithDots: { frame: 'lock-simple', inner: 'dots-three', scale: 0.55 },
  unlock: 'lock-simple-open',
  magnifier: 'magnifying-glass',
  microphone: 'microphone',
  pencil: 'pencil-simple',
  people: 'users',
  personWithGear: 'user-gear',
  personWithLines: 'user-list',
  personWithMinus: 'user-minus',
  personWithLock: 'user-focus',
  personWithPlus: 'user-plus',
  personWithTag: 'identification-badge',
  picture: 'image',
  pin: 'push-pin',
  present: 'gift',
  enter: 'sign-in',
  signOut: 'sign-out',
  sleep: 'moon',
  sliders: 'sliders-horizontal',
  star: 'asterisk',
  ticket: 'ticket',
  toggle: 'toggle-right',
  trashBin: 'trash',
};

const library = 'node_modules/@phosphor-icons/core/assets';

/** The path of a library icon in a box of 256 by 256. */
function outline(name, weight) {
  const file = `${library}/${weight}/${name}${weight === 'regular' ? '' : `-${weight}`}.svg`;
  return /<path d="([^"]+)"/.exec(fs.readFileSync(file, 'utf8'))[1];
}

/** The same path, smaller, in the middle of the box. */
function shrunk(path, scale) {
  return path.replace(/([a-z])([^a-z]*)/gi, (_, command, rest) => {
    const isArc = command.toLowerCase() === 'a';
    const shift = command === command.toUpperCase() ? 128 - 128 * scale : 0;
    const numbers = [...rest.matchAll(/-?(\d+\.?\d*|\.\d+)/g)].map(([number], index) => {
      // An arc begins with two radii, a turn and two flags; only its end is a place.
      const part = isArc ? index % 7 : 5;
      if (part >= 2 && part <= 4) return Number(number);
      return Number((number * scale + (part >= 5 ? shift : 0)).toFixed(2));
    });
    return command + numbers.join(' ');
  });
}

function drawn(shape, weight) {
  if (typeof shape === 'string') return outline(shape, weight);
  const { frame, inner, scale = 0.5 } = shape;
  return outline(frame, weight) + shrunk(outline(inner, 'bold'), scale);
}

const lines = Object.entries(shapes).map(
  ([name, shape]) => `  ${name}: [\n    '${drawn(shape, 'regular')}',\n    '${drawn(shape, 'fill')}',\n  ],`,
);
fs.writeFileSync(
  'src/components/core/icons.ts',
  `// Made by scripts/icons.mjs from the Phosphor icons (https://phosphoricons.com, MIT licence,
// copyright 2023 Phosphor Icons): outlined and solid form of each, in a box of 256 by 256.
export const icons = {
${lines.join('\n')}
} as const;
`,
);
