import { open, readable, type Step } from './readable';

const content: Step[] = [
  open,
  (page) => page.getByText('Web Programming Studio').first().click(),
  'Content',
  (page) => page.getByText('Semantic HTML').first().click(),
];

readable([
  ['content', 'member', content, 'Share your thoughts'],
  ['own progress', 'member', [...content, 'Dashboard'], /read/],
]);
