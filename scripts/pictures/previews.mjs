// Small pictures of the app's own screens, which explain a setting in Korean and in English.
import { icon } from './scenes.mjs';
import { blue, box, circle, line, path, peach, red, tag, white } from './svg.mjs';

const dark = '#3d4458';
const soft = '#eff0f3';
const grey = '#d0d3db';
const faint = '#b1b5c2';
/**
 * Both languages need the same keys, and the first five must match the names in `tabs`, by which
 * desktop() and phone() look them up.
 */
const words = {
  en: {
    community: 'Community',
    content: 'Content',
    survey: 'Survey',
    insights: 'Insights',
    settings: 'Settings',
    add: 'Content',
    admin: 'Admin',
    member: 'Participant',
    role: 'Role',
    student: 'Student',
    teacher: 'Teacher',
    tag: 'Tags',
    notice: 'Notice',
    homework: 'Homework',
    question: 'Q&A',
    daily: 'Daily',
  },
  ko: {
    community: '커뮤니티',
    content: '콘텐츠',
    survey: '설문',
    insights: '통계',
    settings: '설정',
    add: '콘텐츠',
    admin: '관리자',
    member: '참여자',
    role: '역할',
    student: '학생',
    teacher: '선생님',
    tag: '태그',
    notice: '공지',
    homework: '과제',
    question: '질문',
    daily: '일상',
  },
};

/**
 * A plain grey outline, given to box() as extra attributes; nothing is blurred.
 */
const shadow = { stroke: grey, 'stroke-width': 1 };
/**
 * y is the baseline of the text, not its top; x is its left end, or its middle when the anchor is
 * 'middle'.
 */
const text = (value, x, y, size, fill, anchor = 'start') =>
  tag('text', { x, y, fill, 'font-size': size, 'font-family': 'Pretendard-Bold', 'text-anchor': anchor }, value);
/**
 * The ground comes first so that the shapes lie on it. With 'slice' the picture fills a place of
 * other proportions and loses what sticks out. Shapes may run past the lower edge on purpose of
 * the layout, and are cut there.
 */
export const framed = (width, height, ground, ...shapes) =>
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
    box(0, 0, width, height, undefined, ground),
    ...shapes,
  );
/**
 * One bar for each width, 10 apart and 5 high.
 */
const bars = (x, y, widths, colour = soft) =>
  widths.map((width, row) => box(x, y + row * 10, width, 5, 2.5, colour)).join('');
/**
 * The bars start at 48 and the longer one is 62 short of the card's width, which leaves 14 free at
 * the right: in a card of 196 they are 134 and 120 long.
 */
const card = (x, y, width, colour, name) =>
  box(x, y, width, 44, 6, white, shadow) +
  box(x + 6, y + 6, 36, 22, 4, colour) +
  icon(name, x + 17, y + 10, 14, white) +
  bars(x + 48, y + 9, [width - 62, width - 76]) +
  box(x + 6, y + 33, 30, 5, 2.5, soft);
/**
 * Cards are 44 high and set 50 apart, so a gap of 6 remains and the three take up 144.
 */
const cards = (x, y, width) =>
  card(x, y, width, '#3fa1f7', 'video-camera') +
  card(x, y + 50, width, '#e88d7b', 'exam') +
  card(x, y + 100, width, '#5b40d1', 'play-circle');
/**
 * x is the button's right end, so a longer word grows to the left. The width is an estimate from
 * the number of letters, as nothing here measures text: 'Content' gives 7 * 5.4 + 32 = 69.8, a
 * Korean word of three letters 3 * 9 + 32 = 59.
 */
const addButton = (x, y, word) => {
  const width = word.length * (/[a-z]/.test(word) ? 5.4 : 9) + 32;
  return (
    box(x - width, y, width, 22, 11, dark) +
    icon('plus-circle', x - width + 7, y + 5, 12, white) +
    text(word, x - width + 22, y + 15, 9, white)
  );
};

/**
 * Each pair is a key in `words` and the name of an icon; their order is the order on the screen.
 */
const tabs = [
  ['community', 'chat-circle-dots'],
  ['content', 'monitor-play'],
  ['survey', 'clipboard-text'],
  ['insights', 'chart-donut'],
  ['settings', 'gear-six'],
];
// Without the feature, a space has no tabs for contents and surveys.
const shown = (isActive) => tabs.filter(([name]) => isActive || (name !== 'content' && name !== 'survey'));

/**
 * Rows close up when tabs are left out, because y comes from the place in the filtered list: 50,
 * 69, 88 and so on. The window ends at 178, below the picture's 158, so its lower edge is cut off.
 * `page` is ready markup that must keep to the right of the divider at 112.
 */
function desktop(language, isActive, page) {
  const entries = shown(isActive).map(([name, glyph], row) => {
    const isNew = name === 'content';
    const y = 50 + row * 19;
    return (
      (isNew ? box(32, y - 11, 74, 17, 5, '#ffe9e7') : '') +
      icon(glyph, 38, y - 8, 11, isNew ? red : faint) +
      text(words[language][name], 53, y + 1, 8.5, isNew ? red : dark)
    );
  });
  return framed(
    358,
    158,
    '#f7f8f9',
    box(26, 18, 306, 160, 10, white, shadow),
    line('M26 34H332', soft, 1),
    [36, 43, 50].map((x, dot) => circle(x, 26, 2.2, [red, '#fcd752', '#34c759'][dot])).join(''),
    line('M112 34V160', soft, 1),
    ...entries,
    page,
  );
}

function phone(language, isActive, page) {
  const entries = shown(isActive);
  const bar = entries.map(([name, glyph], place) => {
    // The 166 units from 96 to 262 are shared equally and each tab sits in the middle of its part:
    // the first of five at 112.6, the first of three at about 123.7.
    const x = 96 + (166 / entries.length) * (place + 0.5);
    const colour = name === 'content' ? red : faint;
    return (
      icon(glyph, x - 7, 128, 14, colour) +
      text(words[language][name], x, 150, 6, name === 'content' ? red : dark, 'middle')
    );
  });
  // The page has to come before the white box, which hides whatever of the cards reaches below
  // 121; the tabs are then drawn on that box. The phone runs from -20 to 162, so its top and
  // bottom lie outside the picture.
  return framed(
    358,
    158,
    '#f7f8f9',
    box(90, -20, 178, 182, 18, white, { stroke: dark, 'stroke-width': 4 }),
    page,
    box(92, 121, 174, 40, undefined, white),
    line('M92 121H266', soft, 1),
    ...bar,
  );
}

/**
 * 48 high; the pair used below is set 54 apart, with the same gap of 6 as the cards.
 */
const post = (x, y, width) =>
  box(x, y, width, 48, 6, white, shadow) +
  circle(x + 13, y + 13, 6, peach) +
  bars(x + 24, y + 8, [40, 24]) +
  bars(x + 8, y + 28, [width - 20, width - 50]);

/**
 * Filled by the loops below with sixteen pictures: four for each pair of language and state. The
 * keys are put together from the state and the language, so renaming either renames the pictures.
 */
const previews = {};
for (const language of ['en', 'ko']) {
  for (const state of ['active', 'inactive']) {
    const isActive = state === 'active';
    // Cards stand for the feature switched on, two plain posts for it switched off.
    const feature = (x, y, width) => (isActive ? cards(x, y, width) : post(x, y, width) + post(x, y + 54, width));
    previews[`illustrations_additional_feature_desktop_${state}_${language}`] = desktop(
      language,
      isActive,
      feature(124, 44, 196),
    );
    previews[`illustrations_additional_feature_mobile_${state}_${language}`] = phone(
      language,
      isActive,
      feature(102, 10, 154),
    );
    // The button is left out altogether in the inactive state, while the badge from who() only
    // turns grey.
    const add = (x, y) => (isActive ? addButton(x, y, words[language].add) : '');
    const who = (x, y) =>
      box(x, y, 66, 16, 8, isActive ? '#fdf0eb' : soft) +
      text(words[language].member, x + 33, y + 11.5, 8.5, isActive ? '#e88d7b' : faint, 'middle');
    // Passes true whatever the state is: the tabs and cards stay the same in both pictures, and
    // just the badge and the button tell them apart.
    previews[`illustrations_participants_permissions_desktop_${state}_${language}`] = desktop(
      language,
      true,
      who(124, 41) + cards(124, 62, 196) + add(324, 130),
    );
    previews[`illustrations_participants_permissions_mobile_${state}_${language}`] = phone(
      language,
      true,
      who(102, 8) + cards(102, 29, 154) + add(258, 94),
    );
  }
}
export { previews };

/**
 * Returns the width along with the drawing, as chips() needs it to place the next one. One Latin
 * letter or & makes the whole word count 8 a character, otherwise 14: 'Student' is 7 * 8 + 26 = 82
 * wide.
 */
const chip = (x, y, word, ground, colour) => {
  const width = word.length * (/[a-z&]/i.test(word) ? 8 : 14) + 26;
  return [width, box(x, y, width, 30, 15, ground) + text(word, x + width / 2, y + 20, 14, colour, 'middle')];
};
/**
 * Lays chips in a row with gaps of 8 and returns a list, which callers spread. '# Notice' at 28 is
 * 90 wide, so the next chip starts at 126.
 */
function chips(x, y, list) {
  let at = x;
  return list.map(([word, ground, colour]) => {
    const [width, drawn] = chip(at, y, word, ground, colour);
    at += width + 8;
    return drawn;
  });
}
/**
 * The shoulders end 18 across and 19 down, about 26 from the middle, and close with an arc of 26,
 * so they follow the rim of the round ground. Hair comes after the head to cover its top, and the
 * eyes and mouth come last.
 */
const face = (x, y, ground, skin, hair) =>
  circle(x, y, 26, ground) +
  path(
    `M${x - 18} ${y + 19}C${x - 14} ${y + 8} ${x + 14} ${y + 8} ${x + 18} ${y + 19}A26 26 0 0 1 ${x - 18} ${y + 19}Z`,
    white,
  ) +
  circle(x, y - 3, 11, skin) +
  path(
    `M${x - 12} ${y - 3}C${x - 13} ${y - 20} ${x + 13} ${y - 20} ${x + 12} ${y - 3}C${x + 6} ${y - 4} ${x + 2} ${y - 7} ${x} ${y - 10}C${x - 4} ${y - 6} ${x - 8} ${y - 4} ${x - 12} ${y - 3}Z`,
    hair,
  ) +
  circle(x - 4, y - 1, 1.3, dark) +
  circle(x + 4, y - 1, 1.3, dark) +
  line(`M${x - 3} ${y + 3.5}q3 2.500 6 0`, dark, 1.2);

/**
 * `w` is one language's entry of `words`. The chips start at 222 and have to end before the cards
 * do, at 330; 'Teacher' ends at 304.
 */
const roles = (w) =>
  framed(
    358,
    168,
    '#fdf0eb',
    box(28, 24, 302, 56, 14, white),
    face(66, 52, '#ffd2a1', '#f8ceb5', '#4b4b4b'),
    text(w.admin, 106, 57, 15, dark),
    ...chips(222, 37, [[w.teacher, '#f29888', white]]),
    box(28, 90, 302, 56, 14, white),
    face(66, 118, '#b9defb', '#ffeade', '#b07f64'),
    text(w.member, 106, 123, 15, dark),
    ...chips(222, 103, [[w.student, '#63bbff', white]]),
  );
/**
 * The first chip is filled to look chosen, and the post below carries the same word. That post
 * reaches 182 and is cut at 168.
 */
const categories = (w) =>
  framed(
    358,
    168,
    '#e9e5ff',
    ...chips(28, 20, [
      [`# ${w.notice}`, '#ff4438', white],
      [`# ${w.homework}`, white, dark],
      [`# ${w.question}`, white, dark],
    ]),
    box(28, 62, 302, 120, 14, white),
    face(64, 98, '#beffaf', '#f8ceb5', '#b07f64'),
    bars(100, 88, [84, 54], '#e0e2e7'),
    ...chips(232, 82, [[w.notice, '#ffe9e7', red]]),
    bars(42, 136, [270, 220], '#e0e2e7'),
  );
/**
 * The phone is cut at the bottom as well, and its cards, 134 wide from 128, keep inside its frame
 * of 115 to 275. The tiles around it come later and would cover it where they overlap.
 */
const coursework = (w) =>
  framed(
    390,
    214,
    '#ecf6fe',
    circle(330, 40, 70, '#d3ecff'),
    circle(40, 190, 60, '#d3ecff'),
    box(115, 22, 160, 230, 22, white, { stroke: dark, 'stroke-width': 5 }),
    text(w.content, 132, 56, 15, dark),
    cards(128, 68, 134),
    box(30, 74, 66, 66, 20, '#5b40d1'),
    icon('play-circle', 45, 89, 36, white),
    box(296, 46, 62, 62, 18, '#e88d7b'),
    icon('exam', 310, 60, 34, white),
    box(300, 128, 56, 56, 16, '#34c9b2'),
    icon('link', 313, 141, 30, white, 'bold'),
    box(48, 152, 50, 50, 15, blue),
    icon('video-camera', 60, 164, 26, white),
  );

/**
 * Drawn once on import, one picture for each language.
 */
export const explained = {
  Illustrations_Create_Space_Role_EN: roles(words.en),
  Illustrations_Create_Space_Role_KO: roles(words.ko),
  Illustrations_Create_Space_Category_EN: categories(words.en),
  Illustrations_Create_Space_Category_KO: categories(words.ko),
  img_coursework_modal_mobile_en: coursework(words.en),
  img_coursework_modal_mobile_ko: coursework(words.ko),
};
