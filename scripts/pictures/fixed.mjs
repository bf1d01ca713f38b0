// Drawings without a view box: their coordinates are points, so a larger box leaves room at the right and below.
import { band, bar, bitten, disc } from './outlines.mjs';
import { padlock } from './padlock.mjs';
import { peopleLogo } from './people.mjs';
import { glyph, placed } from './phosphor.mjs';
import { box, path, tag, unscaled } from './svg.mjs';

const active = '#0C0E12';
const enabled = '#6E7A9F';
const disabled = '#BCC4D8';
const evenOdd = { 'fill-rule': 'evenodd', 'clip-rule': 'evenodd' };

const points = (width, height, ...shapes) => unscaled(width, height, shapes.join(''));
const single = (width, height, outline, colour, rule = evenOdd) => points(width, height, path(outline, colour, rule));
const icon = (name, size, weight) => placed(glyph(name, weight), size / 256, 0, 0);

const microphone = `${glyph('microphone', 'fill')}${bar(108, 42, 40, 46)}`;
const [person, personBehind] = glyph('users').split('Zm210.14,98.7');
const ticket =
  'M232,104a8,8,0,0,0,8-8V64a16,16,0,0,0-16-16H32A16,16,0,0,0,16,64V96a8,8,0,0,0,8,8,24,24,0,0,1,0,48,8,8,0,0,0-8,8v32a16,16,0,0,0,16,16H224a16,16,0,0,0,16-16V160a8,8,0,0,0-8-8,24,24,0,0,1,0-48Z' +
  'M32,167.2a40,40,0,0,0,0-78.4V64H224V88.8a40,40,0,0,0,0,78.4V192H32Z' +
  [94, 128, 162].map((y) => disc(152, y, 9)).join('');
const bin = glyph('trash-simple') + [90, 121.5, 153].map((x) => bar(x, 96, 13, 80)).join('');
const door = `${icon('sign-out', 24)}M5.600 5.500L9.200 7V20L5.600 18.500Z${disc(8.1, 13, 0.6)}`;
const house =
  'M12 2.500L21 10.300V20A1.500 1.500 0 0 1 19.500 21.500H15.500V16A3.500 3.500 0 0 0 8.500 16V21.500H4.500A1.500 1.500 0 0 1 3 20V10.300Z' +
  'M12 4.600L4.600 11V19.900H6.900V16A5.100 5.100 0 0 1 17.100 16V19.900H19.400V11Z';
const board =
  'M3.700 16.200V6.200A2.700 2.700 0 0 1 6.400 3.500H18.600A2.700 2.700 0 0 1 21.300 6.200V16.200A0.800 0.800 0 0 1 19.700 16.200V6.200A1.100 1.100 0 0 0 18.600 5.100H6.400A1.100 1.100 0 0 0 5.300 6.200V16.200A0.800 0.800 0 0 1 3.700 16.200Z';
const speech = (weight) => placed(glyph('chat-circle', weight), 16.5 / 256, 25, 7, true);
const roleTag = placed(glyph('tag', 'bold'), 11 / 256, 13, 11.5);

const video = (colour) =>
  points(
    18,
    18,
    box(16, 3, 12, 14, 2, undefined, { transform: 'rotate(90 16 3)', stroke: colour, 'stroke-width': 1.4 }),
    path(
      'M7.500 6.900C7.500 6.500 7.900 6.300 8.200 6.500L11.400 8.600C11.700 8.800 11.700 9.200 11.400 9.400L8.200 11.500C7.900 11.700 7.500 11.500 7.500 11.100Z',
      colour,
    ),
  );

export const fixed = {
  IC_AVATARS_FREE_SPACE_LOGO_SMALL: peopleLogo(24, 2, true),
  IC_AVATARS_FREE_SPACE_LOGO_MEDIUM: peopleLogo(32, 3),
  IC_AVATARS_FREE_SPACE_LOGO_XXXXLARGE: peopleLogo(104, 9),
  IC_BADGES_SHARP_SMALL: single(14, 14, icon('hash', 14, 'bold'), enabled),
  IC_BULLET_MANDATORY_SMALL: single(19, 18, placed(glyph('asterisk', 'bold'), 0.061, 1.69, 1.19), '#FF4438'),
  IC_CLASS_BLOCKED: single(24, 24, placed(glyph('prohibit'), 24 / 256, 24, 0, true), active),
  IC_CLASS_INVITATION: single(24, 24, placed(glyph('user-plus'), 24 / 256, 24, 0, true), active),
  IC_CLASS_LIVE_SESSION: single(24, 24, placed(microphone, 24 / 256, 0, 0), active),
  IC_CLASS_ROLE: single(
    24,
    24,
    disc(9, 7.5, 4.75) + disc(9, 7.5, 3.25) + band(9, 21.5, 7.6, 1.5, 188, 292) + roleTag,
    active,
  ),
  IC_CLASS_TICKET: single(24, 24, placed(ticket, 24 / 256, 0, 0), active),
  IC_CLASS_OUT: single(24, 24, door, active),
  IC_CLASS_HOME: single(24, 24, house, enabled),
  IC_COMMUNICATIONS_PARTICIPANTS: points(
    24,
    24,
    path(placed(`${person}Z`, 24 / 256, 0, 0), active, evenOdd),
    path(placed(`M250.140,206.700${personBehind}`, 24 / 256, 0, 0), active, evenOdd),
  ),
  IC_COMMUNICATIONS_MESSAGE_SEND_INACTIVE: single(24, 24, icon('paper-plane-right', 24, 'fill'), disabled, {}),
  IC_CONTENTS_ANALYTICS: single(24, 24, icon('gauge', 24), active),
  IC_CONTENTS_CREATE_WHITE: single(24, 24, icon('plus', 24), '#fff', {}),
  IC_CONTENTS_DELETE: single(24, 24, placed(bin, 24 / 256, 0, 0), active),
  IC_CONTENTS_INFORMATION: points(
    24,
    24,
    path(disc(12, 8, 1.1) + bar(11.25, 10.75, 1.5, 6), active),
    path(disc(12, 12, 9.75) + disc(12, 12, 8.25), active, evenOdd),
  ),
  IC_CONTENTS_LIVE_SESSION_LINE: single(
    18,
    18,
    placed(glyph('microphone', 'fill') + bar(112, 40, 32, 40), 18 / 256, 0, 0),
    enabled,
  ),
  IC_CONTENTS_VIDEO_SMALL_INACTIVE: video(enabled),
  IC_CONTENTS_VIDEO_SMALL_LIGHT_GREY: video(disabled),
  IC_CONTENTS_ZOOM_SESSION_LINE: single(18, 18, icon('video-camera', 18, 'bold'), enabled),
  IC_NAVIGATION_PREVIOUS_MEDIUM_ACTIVE: single(18, 18, icon('caret-left', 18, 'bold'), enabled, {}),
  IC_NAVIGATION_REORDER: single(24, 24, icon('arrows-vertical', 24), enabled),
  IC_SPACE_COMMUNITY_NOR: single(25, 24, band(9, 9, 6.4, 1.5, 118, 338) + speech('bold'), enabled),
  IC_SPACE_COMMUNITY_SEL: single(25, 24, bitten(9, 9, 7.1, 16.75, 15.2, 7.6) + speech('fill'), active),
  IC_SPACE_COURSEWORK_NOR: single(
    25,
    24,
    board + disc(12.5, 12.2, 3) + disc(12.5, 12.2, 1.5) + band(12.5, 22.3, 5, 1.5, 195, 345),
    enabled,
  ),
  IC_SPACE_SURVEY_NOR: single(
    25,
    24,
    `${band(11.5, 13, 7.9, 1.5, 0, 270)}M14.500 2.900A0.700 0.700 0 0 1 15.300 2.200A8 8 0 0 1 22.300 9.200A0.700 0.700 0 0 1 21.600 10H15.200A0.700 0.700 0 0 1 14.500 9.300Z`,
    enabled,
  ),
  ILLUSTRATIONS_FEEDBACK_NO_PERMISSION: points(121, 120, padlock('#D7DBE7', '#A2ACC8', '#fff')),
  ILLUSTRATIONS_BLANK_BLOCKED: points(
    79,
    79,
    tag('g', { opacity: 0.3 }, padlock('#555F7B', '#8794B8', '#555F7B', 79 / 120, -0.5)),
  ),
};
