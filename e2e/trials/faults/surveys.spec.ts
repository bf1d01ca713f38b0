import { button } from '../../fixtures';
import { road } from './road';
import { space, text } from './steps';

road('answer a survey', async (walk, page) => {
  await walk.start({ as: 'member' });
  await text(page, space).tap();
  await walk.step(() => page.getByRole('tab', { name: 'Survey' }).tap(), text(page, 'How is our pace?'));
  const radio = page.getByRole('radio', { name: 'just right' });
  await walk.step(() => text(page, 'How is our pace?').tap(), radio);
  await radio.tap();
  const submit = async () => {
    await button(page, 'Submit').first().tap();
    await page.getByRole('dialog').getByRole('button', { name: 'Submit' }).tap();
  };
  await walk.step(submit, text(page, 'Survey (Ongoing | Submitted)'));
});

road('follow a survey', async (walk, page) => {
  await walk.start({ as: 'admin' });
  await button(page, 'Later').tap();
  await text(page, 'Physics I: Motion and Energy').tap();
  await page.getByRole('tab', { name: 'Survey' }).tap();
  await walk.step(() => text(page, '체험 학습 장소 정하기').tap(), text(page, /out of 24 submitted/));
  await walk.step(() => button(page, 'Next').tap(), button(page, 'Page, 2'));
});
