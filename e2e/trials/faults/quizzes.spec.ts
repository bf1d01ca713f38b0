import { arrive, button } from '../../fixtures';
import { road } from './road';
import { text } from './steps';
import type { Walk } from './Walk';

type Page = Walk['page'];

const open = (page: Page) => arrive(page, 'link', 'https://quorvel.example/content/1/quiz/10011');

road('take a quiz', async (walk, page) => {
  await walk.start({ as: 'member' });
  await walk.step(() => open(page), button(page, 'Start Quiz'));
  await button(page, 'Start Quiz').tap();
  const submit = async () => {
    while (await button(page, 'Next').last().isEnabled({ timeout: 500 })) {
      if (await button(page, 'Submit').isVisible()) break;
      await button(page, 'Next').last().tap();
      await page.clock.runFor(1000);
    }
    await button(page, 'Submit').tap();
    await page.getByRole('dialog').getByRole('button', { name: 'Submit' }).tap();
  };
  await walk.step(submit, text(page, 'Submitted!'));
});

road('look at the results of a quiz', async (walk, page) => {
  await walk.start({ as: 'admin' });
  await button(page, 'Later').tap();
  await walk.step(() => open(page), text(page, '13 of 24 participants completed'));
  const show = (tab: RegExp) => page.getByRole('tab', { name: tab }).tap();
  const showCompleted = () => show(/^Completed/);
  await walk.step(showCompleted, text(page, '신유나'), () => show(/^All/).then(showCompleted));
  const read = () => page.getByRole('button', { name: /신유나.*Student/ }).tap();
  await walk.step(read, text(page, 'Question 1'), async () => {
    await open(page);
    await showCompleted();
    await read();
  });
});
