import { link, open, readable, type Step } from './readable';

const start: Step = async (page) => {
  await page.goto('/');
  await page.getByText('Web Programming Studio').waitFor();
};
const quiz = link('/content/1/quiz/10011');
const member: Step = (page) => page.getByRole('button', { name: /신유나.*Student/ }).tap();
const results = [open, 'Later', quiz];

readable([
  ['quiz', 'member', [start, quiz], 'Start Quiz'],
  ['questions of a quiz', 'member', [start, quiz, 'Start Quiz', 'Next'], '1/3'],
  ['results of a quiz', 'admin', results, 'Member Insights'],
  ['result of a member', 'admin', [...results, 'Score', member], 'Question 1'],
]);
