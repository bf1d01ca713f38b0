import { expect, test } from './fixtures';

/**
 * What the components measure in the gallery: the sample, a part of it, what is measured, and how much. A part is "box",
 * the component's outermost element, "text", the first element with letters, or a selector.
 */
const facts: [sample: string, part: string, measure: string, value: string | number][] = [
  ['Current type DisplayL', 'text', 'type', '57/64 0 Pretendard-Bold'],
  ['Current type DisplayM', 'text', 'type', '45/52 0 Pretendard-Bold'],
  ['Current type DisplayS', 'text', 'type', '40/44 0 Pretendard-Bold'],
  ['Current type HeadlineL', 'text', 'type', '32/40 0 Pretendard-Bold'],
  ['Current type HeadlineM', 'text', 'type', '28/36 0 Pretendard-Bold'],
  ['Current type HeadlineS', 'text', 'type', '24/32 0 Pretendard-Bold'],
  ['Current type TitleXL', 'text', 'type', '22/28 0 Pretendard-SemiBold'],
  ['Current type TitleL', 'text', 'type', '17/28 0 Pretendard-SemiBold'],
  ['Current type TitleM', 'text', 'type', '15/24 0.15 Pretendard-SemiBold'],
  ['Current type TitleS', 'text', 'type', '13/20 0.1 Pretendard-SemiBold'],
  ['Current type LabelL', 'text', 'type', '14/20 0.1 Pretendard-Bold'],
  ['Current type LabelM', 'text', 'type', '12/16 0.5 Pretendard-Bold'],
  ['Current type BodyL', 'text', 'type', '15/24 0.15 Pretendard-Regular'],
  ['Current type BodyM', 'text', 'type', '13/20 0.25 Pretendard-Regular'],
  ['Current type BodyM', 'text', 'color', '#232427'],
  ['Light type HeadingText1', 'text', 'type', '96/120 -1.44 Pretendard-Regular'],
  ['Light type HeadingText2', 'text', 'type', '60/72 -0.3 Pretendard-Regular'],
  ['Light type HeadingText3', 'text', 'type', '48/60 0 Pretendard-Regular'],
  ['Light type HeadingText4', 'text', 'type', '34/42 0.09 Pretendard-Regular'],
  ['Light type HeadingText5', 'text', 'type', '24/30 0 Pretendard-Regular'],
  ['Light type HeadingText6', 'text', 'type', '20/26 0.03 Pretendard-Regular'],
  ['Light type SubtitleText1', 'text', 'type', '16/22 0.02 Pretendard-Regular'],
  ['Light type SubtitleText2', 'text', 'type', '14/20 0.01 Pretendard-Regular'],
  ['Light type BodyText1', 'text', 'type', '20/32 -0.01 Pretendard-Regular'],
  ['Light type BodyText2', 'text', 'type', '16/26 0.02 Pretendard-Regular'],
  ['Light type BodyText3', 'text', 'type', '14/22 0.01 Pretendard-Regular'],
  ['Light type CaptionText1', 'text', 'type', '12/18 0.05 Pretendard-Regular'],
  ['Light type CaptionText2', 'text', 'type', '10/18 0.01 Pretendard-Regular'],
  ['Light type ButtonText1', 'text', 'type', '16/22 0.21 Pretendard-Regular'],
  ['Light type ButtonText2', 'text', 'type', '14/20 0.18 Pretendard-Regular'],
  ['Flat type r_23', 'text', 'type', '14/22 0.01 Pretendard-Regular'],
  ['Flat type r_23', 'text', 'color', '#6e7a9f'],
  ['Flat type r_12', 'text', 'type', '12/16 -0.2 Pretendard-Regular'],
  ['Flat type b_16', 'text', 'type', '16/24 -0.4 Pretendard-Bold'],
  ['Flat type b_16', 'text', 'color', '#4b4b4b'],
  ['Flat type b_20', 'text', 'type', '20/26 -0.2 Pretendard-Bold'],
  ['BodyL segments', 'span:nth-of-type(2)', 'color', '#ff4438'],
  ['BodyL segments', 'span:nth-of-type(4)', 'background-color', '#eff0f3'],

  ['ButtonA medium', 'box', 'height', 40],
  ['ButtonA medium', 'box', 'border-radius', 12],
  ['ButtonA medium', 'box', 'padding-left', 24],
  ['ButtonA medium', 'box', 'background-color', '#232427'],
  ['ButtonA medium', 'text', 'type', '14/20 0.1 Pretendard-Bold'],
  ['ButtonA medium', 'text', 'color', '#ffffff'],
  ['ButtonA small', 'box', 'height', 32],
  ['ButtonA small', 'box', 'padding-left', 16],
  ['ButtonA small', 'text', 'type', '12/16 0.5 Pretendard-Bold'],
  ['ButtonA pressed', 'box', 'background-color', '#6a6d75'],
  ['ButtonA selected', 'box', 'background-color', '#47494e'],
  ['ButtonA disabled', 'box', 'background-color', '#eff0f3'],
  ['ButtonA disabled', 'text', 'color', '#8d919c'],
  ['ButtonA icon', 'box', 'padding-left', 16],
  ['ButtonA icon', 'box', 'padding-right', 24],
  ['ButtonA icon', 'svg', 'width', 24],
  ['ButtonA icon alone', 'box', 'padding', 8],
  ['ButtonB medium', 'box', 'border-width', 2],
  ['ButtonB medium', 'box', 'border-color', '#232427'],
  ['ButtonB disabled', 'box', 'background-color', '#eff0f3'],
  ['ButtonB red', 'text', 'color', '#ff4438'],
  ['ButtonB icon alone', 'box', 'height', 40],
  ['ButtonC enabled', 'box', 'background-color', '#e0e2e7'],
  ['Light ButtonA small', 'box', 'height', 32],
  ['Light ButtonA medium', 'box', 'height', 40],
  ['Light ButtonA large', 'box', 'height', 48],
  ['Light ButtonA xlarge', 'box', 'height', 56],
  ['Light ButtonA xlarge', 'text', 'type', '16/22 0.21 Pretendard-SemiBold'],
  ['Light ButtonA medium', 'box', 'border-radius', 8],
  ['Light ButtonA medium', 'box', 'background-color', '#0c0e12'],
  ['Light ButtonA medium', 'text', 'color', '#ffffff'],
  ['Light ButtonA disabled', 'box', 'background-color', '#bcc4d8'],
  ['Light ButtonA abnormal', 'box', 'background-color', '#ff3f3f'],
  ['Light ButtonB medium', 'box', 'border-color', '#6e7a9f'],

  ['TextInputA empty', 'input', 'height', 44],
  ['TextInputA small', 'input', 'height', 40],
  ['TextInputA empty', 'input', 'padding-left', 16],
  ['TextInputA empty', 'input', 'font-family', 'Pretendard-Regular'],
  ['TextInputA empty', 'box', 'border-radius', 16],
  ['TextInputA empty', 'box > div', 'border-color', '#c0c4cf'],
  ['TextInputA invalid', 'box > div', 'border-color', '#ff4438'],
  ['TextInputA required', 'box > div', 'border-color', '#c0c4cf'],
  ['Light TextInputA small', 'input', 'height', 32],
  ['Light TextInputA filled', 'input', 'height', 40],
  ['Light TextInputA xlarge', 'input', 'height', 56],
  ['Light TextInputA filled', 'input', 'font-family', 'Pretendard-Regular'],
  ['Light TextInputA filled', 'box > div', 'border-color', '#d7dbe7'],
  ['TextInputB required', 'box > div', 'border-color', '#ff3f3f'],
  ['TextInputB required', 'box > div', 'height', 120],
  ['TextInputE filled', 'textarea', 'font-family', 'Pretendard-SemiBold'],

  ['Bar large', 'box', 'height', 56],
  ['Bar small', 'box', 'height', 48],
  ['TransparentBar title', 'box', 'height', 48],
  ['NavigationBar close', 'box', 'height', 56],
  ['NavigationTitleBarA icons', 'box', 'height', 56],
  ['NavigationTitleBarA back', 'text', 'type', '16/22 0.02 Pretendard-SemiBold'],
  ['TitleBar sub title', 'box', 'height', 64],

  ['ListItemA normal', 'box', 'height', 64],
  ['ListItemA normal', 'text', 'color', '#6e7a9f'],
  ['ListItemA selected', 'text', 'color', '#0c0e12'],
  ['ListItemA disabled', 'text', 'color', '#bcc4d8'],
  ['ListItemA disabled radio', 'svg path', 'fill', '#c0c4cf'],
  ['ListItemF on', 'box', 'height', 64],
  ['ListItemG completed', 'text', 'type', '14/20 0.01 Pretendard-SemiBold'],

  ['AttachmentsRow viewing', 'img', 'width', 104],
  ['AttachmentsRow preview', 'box > div:last-child', 'height', 176],
  ['ThumbnailFromUrl viewing', '[role=link]', 'border-radius', 12],
  ['ThumbnailFromUrl no address yet', 'box', 'height', 0],

  ['Banner plain', 'box', 'border-radius', 20],
  ['BadgeA DURATION', 'box', 'background-color', '#f2f3f7'],
  ['BadgeA ZOOM', 'text', 'color', '#3fa1f7'],
  ['BadgeA CORRECT', 'box', 'background-color', '#e7fffa'],
  ['BadgeA ROLE_ADMIN', 'text', 'color', '#ffab9d'],
  ['BadgeA inactive', 'text', 'color', '#6e7a9f'],
  ['ProgressBarA plain', '[role=progressbar]', 'height', 16],
  ['ProgressBarA read 25', '[role=progressbar]', 'height', 12],
  ['ProgressBarA read 25', '[role=progressbar] > div', 'background-color', '#f13d62'],
  ['ProgressBarA read 50', '[role=progressbar] > div', 'background-color', '#f7a349'],
  ['ProgressBarA read 75', '[role=progressbar] > div', 'background-color', '#f9e428'],
  ['ProgressBarA read 100', '[role=progressbar] > div', 'background-color', '#1ccb6c'],
  ['ProgressBarB done', 'text', 'color', '#bcc4d8'],
  ['CodeBlock lines', 'box', 'padding', 16],
  ['CodeBlock lines', 'box', 'background-color', '#232427'],
  ['CodeBlock lines', 'text', 'font-family', 'Pretendard-SemiBold'],
];

test('components have the sizes, colours and letters of their look', async ({ page }) => {
  await page.goto('/?gallery&still');
  await expect(page.getByTestId('CodeBlock lines')).toBeVisible();
  const found = await page.evaluate((rows) => {
    const numberOf = (value: string) => Number.parseFloat(value) || 0;
    const partOf = (sample: string, part: string) => {
      const holder = document.querySelector(`[data-testid="${sample}"]`);
      if (part !== 'text') return holder?.querySelector(`:scope > ${part.replace(/^box/, '*')}, :scope ${part}`);
      const letters = document.createTreeWalker(holder ?? document.body, NodeFilter.SHOW_TEXT);
      return letters.nextNode()?.parentElement;
    };
    const measured = (element: Element, measure: string, value: string | number) => {
      const style = getComputedStyle(element);
      if (measure === 'width' || measure === 'height') return element.getBoundingClientRect()[measure];
      if (measure === 'type') {
        const { fontSize, lineHeight, letterSpacing, fontFamily } = style;
        return `${numberOf(fontSize)}/${numberOf(lineHeight)} ${numberOf(letterSpacing)} ${fontFamily}`;
      }
      const own = style.getPropertyValue(measure);
      if (typeof value === 'number') return numberOf(own);
      const [red, green, blue] = own.match(/^rgb\((\d+), (\d+), (\d+)\)$/)?.slice(1) ?? [];
      return red ? `#${[red, green, blue].map((part) => Number(part).toString(16).padStart(2, '0')).join('')}` : own;
    };
    return rows.map(([sample, part, measure, value]) => {
      const element = partOf(sample, part);
      return [sample, part, measure, element ? measured(element, measure, value) : 'not there'];
    });
  }, facts);
  expect(found).toEqual(facts);
});

const controls = ['button', 'checkbox', 'link', 'progressbar', 'radio', 'switch', 'tab', 'textbox'];

test('every control has a name for screen readers', async ({ page }) => {
  await page.goto('/?gallery&still');
  await expect(page.getByTestId('CodeBlock lines')).toBeVisible();
  const reader = await page.context().newCDPSession(page);
  const { nodes } = await reader.send('Accessibility.getFullAXTree');
  const nameless = nodes.filter(({ role, name }) => controls.includes(String(role?.value)) && !name?.value);
  const places = nameless.map(async ({ backendDOMNodeId, role }) => {
    const { object } = await reader.send('DOM.resolveNode', { backendNodeId: backendDOMNodeId });
    const { result } = await reader.send('Runtime.callFunctionOn', {
      objectId: object.objectId,
      functionDeclaration: 'function () { return this.closest("[data-testid]")?.dataset.testid; }',
    });
    return `${String(role?.value)} in ${String(result.value)}`;
  });
  expect(await Promise.all(places)).toEqual([]);
});
