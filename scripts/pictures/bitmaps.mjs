// What the picture files of the app show, by their path under src/assets/images/.
import { animalFaces } from './animals.mjs';
import { faceOn } from './faces.mjs';
import { productMark, wordMark } from './marks.mjs';
import { peoplePicture } from './people.mjs';
import { glyph } from './phosphor.mjs';
import { explained, framed } from './previews.mjs';
import { icon, person, talkers } from './scenes.mjs';
import {
  blue,
  box,
  circle,
  group,
  ink,
  kinds,
  orange,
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

const grey = '#4b4b4b';
const light = '#c7c7c7';

// Name: shape in the icon library, colour, edge in points, weight.
const icons = {
  'common/ic_common_gray_account_person_20x20': ['user', grey, 20],
  'common/ic_common_gray_write_pencil_25x25': ['pencil-simple', grey, 25],
  'common/ic_common_white_bell_24x26': ['bell', grey, [24, 26]],
  'common/ic_common_white_plus_button_15x15': ['plus', white, 15, 'bold'],
  'common/ic_common_yellow_attachment_25x25': ['paperclip', orange, 25],
  'common/ic_common_emoji_interested_off_24x24': ['lightbulb', light, 24],
  'common/ic_common_emoji_interested_on_24x24': ['lightbulb', orange, 24, 'fill'],
  'common/ic_common_gray_add_person_25x25': ['user-plus', grey, 25],
  'common/ic_common_gray_note_posting_60x60': ['note-pencil', light, 60],
  'common/ic_common_white_checkbox_nor_24x24': ['square', light, 24],
  'common/ic_common_white_checkbox_sel_24x24': ['check-square', red, 24, 'fill'],
  'common/ic_common_white_radio_button_nor_16x16': ['circle', light, 16],
  'common/ic_common_white_radio_button_sel_16x16': ['radio-button', red, 16, 'fill'],
  'common/ic_common_yellow_star_posting_60x60': ['star', yellow, 60, 'fill'],
  'my/ic_my_activity_clap_24x24': ['hands-clapping', orange, 24],
  'my/ic_my_activity_comments_24x24': ['chat-circle-dots', blue, 24],
  'my/ic_my_activity_curios_24x24': ['question', purple, 24],
  'my/ic_my_activity_heart_24x24': ['heart', red, 24],
  'my/ic_my_activity_interest_24x24': ['lightbulb', orange, 24],
  'my/ic_my_activity_modify_photo_32x32': ['camera', grey, 32],
  'my/ic_my_activity_posts_24x24': ['note', blue, 24],
  'temporaryIcon/ic_carrot_right_stroke_gray90_16': ['caret-right', ink, 16, 'bold'],
  'temporaryIcon/ic_info': ['info', ink, 24],
  'temporaryIcon/ic_mail': ['envelope-simple', ink, 24],
  'temporaryIcon/ic_set': ['gear-six', ink, 24],
  'temporaryIcon/ic_user': ['user', ink, 24],
  'temporaryIcon/ic_write': ['pencil-simple', ink, 24],
  'videoPlayer/icon_fullscreen_open': ['corners-out', white, 24],
  'videoPlayer/icon_video_backward': ['rewind', white, 32, 'fill'],
  'videoPlayer/icon_video_forward': ['fast-forward', white, 32, 'fill'],
  'videoPlayer/icon_video_pause': ['pause', white, 32, 'fill'],
  'videoPlayer/icon_video_play': ['play', white, 32, 'fill'],
  'videoPlayer/icon_video_reload': ['arrow-counter-clockwise', white, 32],
  backArrow: ['caret-left', ink, 24],
  backArrow_White: ['caret-left', white, 24],
  closeButton: ['x', grey, 24],
  closeButton_Tag: ['x-circle', pale, 16, 'fill'],
  copyText: ['copy-simple', grey, 24],
  curious: ['question', purple, 24],
  curious_Grey: ['question', light, 24],
  editHistoryIcon: ['clock-counter-clockwise', grey, 24],
  editProfileButton: ['pencil-simple', grey, 24],
  feedbackPostingIcon: ['chats-circle', peach, 24],
  forwardArrow: ['caret-right', ink, 24],
  forwardArrow_Small: ['caret-right', grey, 16, 'bold'],
  ic_AD_close: ['x', white, 24],
  ic_close_16_white: ['x', white, 16, 'bold'],
  ic_comment_color_16: ['chat-circle-dots', blue, 16, 'fill'],
  ic_role: ['identification-badge', grey, 24],
  ic_trash_stroke_red50_24: ['trash', red, 24],
  ic_write_grey: ['pencil-simple', light, 24],
  imageAttachmentIcon: ['image', grey, 24],
  imageDownload: ['download-simple', white, 24],
  imageRemoveX: ['x-circle', grey, 20, 'fill'],
  plus: ['plus', white, 15, 'bold'],
  plus_Black: ['plus', ink, 15, 'bold'],
  plusCircle_active: ['plus-circle', red, 32, 'fill'],
  plusCircle_inactive: ['plus-circle', light, 32, 'fill'],
  postIcon: ['note', blue, 24],
  questionPostingIcon: ['question', purple, 24],
  radioButton: ['circle', light, 24],
  radioButtonClicked: ['radio-button', red, 24, 'fill'],
  removeAccount: ['user-minus', grey, 24],
  removeDocument: ['x-circle', light, 20, 'fill'],
  shareChain: ['link', white, 20, 'bold'],
  shareIcon: ['export', grey, 24],
  shareLinkCircle: ['link', grey, 32],
  verticalThreePoint_Black: ['dots-three-vertical', ink, 24, 'bold'],
};

const drawn = ([name, colour, size, weight]) => {
  const [width, height] = [size].flat().length === 2 ? size : [size, size];
  return picture(width, height, path(glyph(name, weight), colour), '0 0 256 256');
};
const all = (record, change) => Object.fromEntries(Object.entries(record).map(([name, value]) => change(name, value)));

const grounds = ['#ffd2a1', '#85d0ff', '#b2a7f8', '#7fefbf', '#ffb5b8', '#fcd752', '#9effed', '#f7a3ef'];
const moods = ['smiling', 'winking', 'squinting', 'heartEyes'];
const profiles = Array.from({ length: 32 }, (_, index) => [
  `profile/img_profile_default_${index + 1}_201x201`,
  faceOn(grounds[index % grounds.length], moods[Math.floor(index / grounds.length)], 201),
]);

const wave = (d, colour, opacity) => path(d, colour, { opacity });
const dots = (places) => places.map(([x, y, r, colour]) => circle(x, y, r, colour)).join('');
const top = framed(
  390,
  138,
  white,
  wave('M0 0H390V70C330 130 260 60 190 92S60 138 0 98Z', '#ffe9e7'),
  wave('M0 0H390V44C320 96 250 34 180 62S50 104 0 66Z', '#ffb8b2'),
  wave('M0 0H390V20C320 62 250 8 180 34S50 70 0 36Z', red),
  dots([
    [42, 112, 5, yellow],
    [120, 120, 4, blue],
    [236, 104, 6, peach],
    [330, 112, 4, purple],
    [366, 88, 6, yellow],
  ]),
);
const bottom = framed(
  390,
  202,
  white,
  wave('M0 202H390V90C330 40 260 110 190 76S60 30 0 74Z', '#ffe9e7'),
  wave('M0 202H390V124C320 76 250 140 180 112S50 72 0 112Z', '#ffb8b2'),
  group('translate(24 34) scale(0.7)', talkers),
  wave('M0 202H390V162C320 120 250 178 180 150S50 116 0 150Z', red),
  dots([
    [176, 48, 5, blue],
    [214, 30, 4, yellow],
    [18, 40, 5, purple],
    [150, 88, 4, peach],
  ]),
);

const support =
  circle(51, 51, 48, white) +
  circle(51, 51, 45, red) +
  icon('headset', 25, 19, 52, white) +
  tag(
    'text',
    { x: 51, y: 83, fill: white, 'font-size': 12, 'font-family': 'Pretendard-Bold', 'text-anchor': 'middle' },
    'HELP',
  );

/** A plain scene for the pictures that no screen shows. */
const plain = (width, height, ground, name, colour) =>
  framed(
    width,
    height,
    ground,
    box(width * 0.12, height * 0.14, width * 0.76, height * 0.72, 14, white),
    icon(
      name,
      width / 2 - Math.min(width, height) * 0.2,
      height / 2 - Math.min(width, height) * 0.2,
      Math.min(width, height) * 0.4,
      colour,
    ),
  );
const visuals = [
  ['chat_empty_5_en_160x216', 'chat-circle-dots', blue],
  ['chat_empty_5_ko_193x258', 'chat-circle-dots', blue],
  ['chat_empty_6_en_182x234', 'chats-circle', purple],
  ['chat_empty_6_ko_182x234', 'chats-circle', purple],
  ['exceed_file_limit_1_277x160', 'file-x', red],
  ['home_work_200x280', 'notebook', kinds.NOTE],
  ['phone_frame_312x489', 'device-mobile', ink],
  ['role_explain_en_320x135', 'identification-badge', peach],
  ['role_explain_ja_320x135', 'identification-badge', peach],
  ['role_explain_ko_320x135', 'identification-badge', peach],
  ...['en', 'ja', 'ko'].flatMap((language) =>
    [1, 3].map((step) => [`tutorial_category_${step}_${language}_330x278`, step === 1 ? 'hash' : 'tag', kinds.URL]),
  ),
  ['video_conversation_240x184', 'video-camera', blue],
].map(([name, shape, colour]) => {
  const [width, height] = name.split('_').at(-1).split('x').map(Number);
  return [`visual/img_visual_${name}`, plain(width, height, '#ecf6fe', shape, colour)];
});

/** Small files, which phones also get in three times the pixels. */
export const small = {
  ...all(icons, (name, value) => [name, drawn(value)]),
  'identity/ic_identity_quorvel_logo_150x150': productMark(150, 0),
  'identity/ic_identity_quorvel_square_logo_100x100': productMark(100, 0),
  'identity/ic_identity_quorvel_text_logo_176x29': wordMark(176, 29),
  'QuorvelDesign/illustrations/illustrations_button_channel_talk': picture(102, 102, support),
};

/** Files of exactly one size. */
export const exact = {
  ...Object.fromEntries([...profiles, ...visuals]),
  ...all(animalFaces, (name, svg) => [`anonymousEmoji/${name}/${name}`, svg]),
  'visual/img_visual_group_talking_295x224': picture(295, 224, talkers, '-10 10 196 149'),
  'QuorvelDesign/space/img_space_bg': plain(390, 200, '#e9e5ff', 'chats-circle', purple),
  'QuorvelDesign/space/img_space_coursework_modal_mobile_380x214': plain(380, 214, '#ecf6fe', 'monitor-play', blue),
  'QuorvelDesign/illustrations/temp_post_card': plain(343, 200, '#f2f3f7', 'note', blue),
  // It stands in circles much larger than its name says.
  'common/ic_common_gray_anonymous_profile_16x16': picture(
    96,
    96,
    box(0, 0, 100, 100, undefined, '#d7dbe7') + person('#d7dbe7', '#a2acc8'),
    '0 0 100 100',
  ),
  'visual/img_visual_free_course_logo_767x767.jpg': peoplePicture(767),
};

/** Files that screens show as wide as the phone: three pixels a point. */
export const wide = {
  ...all(explained, (name, svg) => [
    `QuorvelDesign/${name.startsWith('img_') ? 'modal' : 'illustrations'}/${name}`,
    svg,
  ]),
  'common/img_top_space': top,
  'common/img_bottom_space': bottom,
};

/** The frames of the moving pictures, one eighth of a second each or so. */
const FRAMES = 12;
const loading = (size) =>
  Array.from({ length: FRAMES }, (_, frame) => {
    const lift = (dot) => Math.max(0, Math.sin(((frame - dot * 2) / FRAMES) * 2 * Math.PI)) * 9;
    const bubble = path(
      'M50 14C74 14 90 28 90 47S74 80 50 80C45 80 40 79.500 36 78L20 86C17.500 87 15.500 85 16 82.500L19 69C13 63 10 55.500 10 47C10 28 26 14 50 14Z',
      red,
    );
    return picture(
      size,
      size,
      bubble + [0, 1, 2].map((dot) => circle(32 + dot * 18, 51 - lift(dot), 5.5, white)).join(''),
      '0 0 100 100',
    );
  });
export const moving = {
  'QuorvelDesign/illustrations/illustrations_blank_loading': loading(240),
  'common/ic_common_loading_50x50': loading(50),
};
