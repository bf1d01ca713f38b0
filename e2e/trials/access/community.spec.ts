import { postMenus } from '../../spaces';
import { at, open, readable, type Step } from './readable';

const space: Step = (page) => page.getByText('Web Programming Studio').tap();
const [own, led] = [
  [open, space],
  [open, 'Later', space],
];
const write = 'Start sharing your thoughts!';
const tag: Step = (page) => page.getByRole('button', { name: 'All Tags' }).first().tap();
const menu: Step = (page) => postMenus(page).first().tap();

readable([
  ['posts', 'member', own, /Comments/],
  ['kinds of posts', 'member', [...own, 'Filter'], 'Unread Post'],
  ['searching posts', 'member', [...own, 'Search'], 'Search'],
  ['author of a post', 'member', [...own, '정도윤'], 'Participant'],
  ['menu of a post', 'admin', [...led, menu], 'Change Tag'],
  ['writing a post', 'member', [...own, write], 'Title (Optional)'],
  ['options of a post', 'admin', [...led, write, 'Options'], 'Urgent Notice'],
  ['tags of a new post', 'member', [...own, write, 'Add Tag'], 'HTML & CSS'],
  ['tags', 'member', [...own, tag], 'Apply tags'],
  ['order of the tags', 'admin', [...led, tag, 'Reorder', at('Reorder')], 'Done'],
  ['other tags for a post', 'admin', [...led, menu, 'Change Tag', at('Change Tag')], 'Apply'],
  ['shortcuts', 'admin', [...led, 'View All'], 'Studio handbook'],
]);
