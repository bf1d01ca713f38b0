import { at, open, readable, type Step } from './readable';

const tapOn =
  (words: string | RegExp): Step =>
  (page) =>
    page.getByText(words).first().click();

/** A space in which members write coursework too. */
const tab: Step[] = [open, tapOn('Web Programming Studio'), 'Content'];
const kinds: Step[] = [...tab, (page) => page.getByRole('button', { name: 'Content', exact: true }).click()];
const note: Step[] = [...kinds, tapOn('Get creative!')];

readable([
  ['coursework', 'member', tab, 'Flexbox'],
  ['coursework filters', 'member', [...tab, 'Filter'], 'Scheduled'],
  ['sections', 'member', [...tab, 'Section', at('Section'), 'Show what is in HTML & CSS'], 'Flexbox'],
  ['new section', 'member', [...tab, 'Section', at('Section'), 'Add section'], 'Done'],
  ['kinds of content', 'member', kinds, 'QUORVEL Lab'],
  ['new note', 'member', note, 'Select Section'],
  [
    'section picker',
    'member',
    [...note, (page) => page.getByRole('button', { name: /^Section, / }).click()],
    'Confirm',
  ],
  ['description', 'member', [...note, tapOn('Add description here')], 'Done'],
]);
