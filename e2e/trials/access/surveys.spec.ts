import { open, readable, type Step } from './readable';

const tap =
  (text: string): Step =>
  (page) =>
    page.getByText(text).tap();
const own = [open, tap('Web Programming Studio'), 'Survey'];
const led = [open, 'Later', tap('Physics I: Motion and Energy'), 'Survey'];

readable([
  ['surveys', 'member', own, 'How is our pace?'],
  ['survey to answer', 'member', [...own, tap('How is our pace?')], 'Anything else?'],
  ['surveys of a space that one leads', 'admin', led, 'Drafts'],
  ['participation in a survey', 'admin', [...led, tap('체험 학습 장소 정하기')], /out of 24/],
  ['draft of a survey', 'admin', [...led, 'Drafts', tap('학기 말 설문')], 'Publish'],
]);
