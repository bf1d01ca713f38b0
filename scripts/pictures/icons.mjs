// The one-coloured icons of the registry: the shape follows from the name's subject, colour and weight from the
// words behind it.
import { glyph, placed } from './phosphor.mjs';
import { blue, ink, kinds, mid, orange, pale, path, peach, picture, purple, red, white } from './svg.mjs';

const modifiers = new Set(
  'SOLID LINE ROUNDED GREY GREY2 LIGHT WHITE RED BLUE BLACK NOTI NOR SEL DIS ACTIVE INACTIVE ON VISIBLE HIDDEN ENDED SMALL MEDIUM LARGE XLARGE MYCHAT'.split(
    ' ',
  ),
);

const subjects = {
  ALERT_WARNING: 'warning',
  ARROWS_DOWN: 'caret-down',
  ARROWS_LEFT: 'caret-left',
  ARROWS_RIGHT: 'caret-right',
  ARROWS_UP: 'caret-up',
  ARROWS_SOLID_LEFT: 'caret-left',
  ARROWS_SOLID_RIGHT: 'caret-right',
  CLASS_ACTIVATION: 'power',
  CLASS_ALL: 'squares-four',
  CLASS_CATEGORY: 'tag',
  CLASS_COURSEWORKS: 'monitor-play',
  CLASS_ENDED: 'check-circle',
  CLASS_FORUM: 'chats-circle',
  CLASS_IN_PROGRESS: 'hourglass-medium',
  CLASS_LIVE_SESSION: 'microphone',
  CLASS_RESERVED: 'clock',
  CLASS_SETTINGS: 'gear-six',
  CLASS_SURVEY: 'clipboard-text',
  COMMUNICATIONS_CHAT: 'chat-circle-dots',
  COMMUNICATIONS_MESSAGE_SEND: 'paper-plane-right',
  CONTENT_LIVE_SESSION: 'microphone',
  CONTENT_QUIZ: 'exam',
  CONTENT_VOD: 'play-circle',
  CONTENT_ZOOM: 'video-camera',
  CONTENTS_ANALYSIS: 'chart-line-up',
  CONTENTS_ATTACHED_FILE: 'paperclip',
  CONTENTS_COMMUNICATION: 'chats-circle',
  CONTENTS_COPY: 'copy-simple',
  CONTENTS_COURSEWORK: 'monitor-play',
  CONTENTS_CREATE: 'plus',
  CONTENTS_DELETE: 'trash',
  CONTENTS_DOWNLOAD: 'download-simple',
  CONTENTS_EDIT: 'pencil-simple',
  CONTENTS_EMAIL: 'envelope-simple',
  CONTENTS_ERROR: 'warning-octagon',
  CONTENTS_FILE: 'file-text',
  CONTENTS_FILTER: 'funnel',
  CONTENTS_HELP: 'question',
  CONTENTS_INFORMATION: 'info',
  CONTENTS_LAB: 'flask',
  CONTENTS_LANGUAGE: 'globe',
  CONTENTS_LINK: 'link',
  CONTENTS_LINK_SHORTCUT: 'arrow-square-out',
  CONTENTS_LIVE_SESSION: 'microphone',
  CONTENTS_MANDATORY: 'asterisk',
  CONTENTS_NOTE: 'note',
  CONTENTS_NOTIFICATIONS: 'bell',
  CONTENTS_NOTIFICATIONS_DISABLED: 'bell-slash',
  CONTENTS_NOTIFICATIONS_INACTIVE: 'bell-simple-z',
  CONTENTS_PEOPLE: 'users',
  CONTENTS_PHOTO: 'image',
  CONTENTS_PIN: 'push-pin',
  CONTENTS_PRESENT: 'gift',
  CONTENTS_QUIZ: 'exam',
  CONTENTS_QUIZ_DISABLE: 'exam',
  CONTENTS_REMOVE: 'x-circle',
  CONTENTS_REMOVE_CIRCLE: 'x-circle',
  CONTENTS_RENAME: 'textbox',
  CONTENTS_REPORT: 'warning-circle',
  CONTENTS_SEARCH: 'magnifying-glass',
  CONTENTS_SHORTCUT: 'arrow-square-out',
  CONTENTS_SPACE: 'rows',
  CONTENTS_SURVEY: 'clipboard-text',
  CONTENTS_TAG: 'hash',
  CONTENTS_TEXTBOOK: 'book-open-text',
  CONTENTS_UPDATE: 'arrows-clockwise',
  CONTENTS_URL: 'link',
  CONTENTS_VAVIDA: 'package',
  CONTENTS_VIDEO: 'video',
  CONTENTS_VIEW: 'eye',
  CONTENTS_VIEW_MEDIUM_INACTIVE: 'eye-slash',
  CONTENTS_VOD: 'play-circle',
  CONTENTS_WARNING: 'warning',
  CONTENTS_ZOOM: 'video-camera',
  DEVICES_DESKTOP: 'desktop',
  DEVICES_MOBILE_PHONE: 'device-mobile',
  EDITOR_PHOTO: 'image',
  EMPTY_USER: 'users-three',
  INSTITUTION_QUORVEL: 'buildings',
  MARKETPLACE_VAVIDA: 'storefront',
  NAVIGATION_CLOSE: 'x',
  NAVIGATION_DOWN: 'arrow-down',
  NAVIGATION_HYPERLINK: 'arrow-square-out',
  NAVIGATION_LEFT: 'caret-left',
  NAVIGATION_MAXIMIZE: 'arrows-out-simple',
  NAVIGATION_MENU_WITHOUT_NOTIFICATION: 'list',
  NAVIGATION_MINIMIZE: 'arrows-in-simple',
  NAVIGATION_MORE: 'dots-three-vertical',
  NAVIGATION_MOVE_HANDLER: 'dots-six-vertical',
  NAVIGATION_NEXT: 'caret-right',
  NAVIGATION_PREVIOUS: 'caret-left',
  NAVIGATION_UP: 'arrow-up',
  PLAYER_FULL_SCREEN: 'corners-out',
  PLAYER_HALF_SCREEN: 'corners-in',
  PLAYER_PAUSE: 'pause',
  PLAYER_PLAY: 'play',
  PLAYER_REPLAY: 'arrow-counter-clockwise',
  POST_TYPE_ALL: 'squares-four',
  POST_TYPE_ANNOUNCEMENT: 'megaphone-simple',
  POST_TYPE_FEEDBACK: 'chats-circle',
  POST_TYPE_NOTE: 'note-pencil',
  POST_TYPE_QUESTION: 'question',
  PROFILE_HOME: 'house-simple',
  PROFILE_MEMO: 'notepad',
  PROFILE_NOTIFICATIONS: 'bell',
  PROFILE_NOTIFICATIONS_BADGE: 'bell-ringing',
  REACTIONS_APPLAUSE: 'hands-clapping',
  REACTIONS_APPLOUD: 'hands-clapping',
  REACTIONS_CHAT: 'chat-circle-dots',
  REACTIONS_CLAP: 'hands-clapping',
  REACTIONS_CURIOUS: 'question',
  REACTIONS_INTEREST: 'lightbulb',
  REACTIONS_LIKE: 'heart',
  REACTIONS_QUESTION: 'chat-circle-dots',
  REACTIONS_WONDER: 'question',
  SELECTORS_OVERFLOW: 'dots-three-vertical',
  SELECTORS_OVERFLOW_HORIZONTAL: 'dots-three',
  SPACE_ADDITIONAL_FEATURES: 'toggle-right',
  SPACE_COURSEWORK: 'monitor-play',
  SPACE_DASHBOARD_DISABLE: 'chart-donut',
  SPACE_INACTIVE_PARTICIPANTS: 'user-minus',
  SPACE_PARTICIPANTS: 'users',
  SPACE_PARTICIPANTS_PERMISSIONS: 'user-focus',
  STATE_ONGOING: 'hourglass-medium',
  STATE_REMOVE: 'x-circle',
  STATE_SUCCESS: 'check-circle',
  STATE_TOP: 'crown-simple',
  STATE_UNREAD: 'chat-circle-dots',
  STATE_UNSOLVED: 'question',
};

const filled = new Set([
  'CONTENTS_REMOVE',
  'COMMUNICATIONS_MESSAGE_SEND',
  'PLAYER_PAUSE',
  'PLAYER_PLAY',
  'STATE_REMOVE',
  'STATE_SUCCESS',
]);

const colours = {
  CONTENTS_DELETE_MYCHAT: white,
  CONTENTS_MANDATORY: red,
  CONTENTS_REMOVE: pale,
  CONTENTS_WARNING: red,
  EMPTY_USER: pale,
  POST_TYPE_ANNOUNCEMENT_ACTIVE: red,
  POST_TYPE_FEEDBACK_ACTIVE: peach,
  POST_TYPE_NOTE_ACTIVE: blue,
  POST_TYPE_QUESTION_ACTIVE: purple,
  REACTIONS_APPLAUSE_ACTIVE: orange,
  REACTIONS_APPLOUD_ACTIVE: orange,
  REACTIONS_INTEREST_ACTIVE: '#e0a800',
  REACTIONS_LIKE_ACTIVE: red,
  REACTIONS_WONDER_ACTIVE: purple,
  STATE_REMOVE: ink,
  STATE_SUCCESS_ACTIVE: '#1ccb6c',
  STATE_SUCCESS_GREY: '#e7fffa',
  STATE_REMOVE_GREY: '#fdebeb',
};

const has = (words, ...wanted) => wanted.some((word) => words.includes(word));

function colour(subject, words) {
  const state = words.find(
    (word) => !has([word], 'SMALL', 'MEDIUM', 'LARGE', 'XLARGE', 'SOLID', 'LINE', 'ROUNDED', 'NOTI'),
  );
  const own = colours[state ? `${subject}_${state}` : subject];
  if (own) return own;
  if (has(words, 'WHITE') || subject.startsWith('PLAYER')) return white;
  if (has(words, 'RED')) return red;
  if (has(words, 'BLUE')) return blue;
  if (has(words, 'VISIBLE')) return kinds[Object.keys(kinds).find((kind) => subject.endsWith(kind))];
  if (has(words, 'LIGHT', 'DIS', 'HIDDEN') || subject.endsWith('DISABLE')) return pale;
  const arrow = /^(ARROWS|NAVIGATION_(NEXT|PREVIOUS))/.test(subject);
  if (has(words, 'INACTIVE')) return arrow ? pale : mid;
  return arrow || has(words, 'NOR', 'LINE', 'GREY', 'GREY2', 'ENDED') ? mid : ink;
}

export function drawIcon(name) {
  const words = name.split('_').slice(1);
  const behind = [];
  while (modifiers.has(words.at(-1)) && !subjects[words.join('_')]) behind.unshift(words.pop());
  const subject = words.join('_');
  const shape = subjects[subject];
  if (!shape) return undefined;
  const small = has(behind, 'SMALL') || name === 'IC_CONTENTS_MANDATORY';
  const size = small ? 18 : has(behind, 'LARGE', 'XLARGE') ? 32 : 24;
  const isChosen = subject.startsWith('REACTIONS') && subject !== 'REACTIONS_CHAT' && has(behind, 'ACTIVE');
  const solid = isChosen || has(behind, 'SOLID') || subject.includes('SOLID') || filled.has(subject);
  const outline = glyph(shape, solid ? 'fill' : small ? 'bold' : 'regular');
  return picture(size, size, path(placed(outline, size / 256, 0, 0), colour(subject, behind)));
}
