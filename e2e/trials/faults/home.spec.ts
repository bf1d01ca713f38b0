import { button } from '../../fixtures';
import { road } from './road';
import { pull, space, text } from './steps';

road('start signed in', async (walk, page) => {
  await walk.step(() => walk.start({ as: 'member' }), text(page, space));
});

road('start with an invitation from elsewhere', async (walk, page) => {
  await walk.step(() => walk.start({ as: 'admin' }), button(page, 'Later'));
  await walk.step(() => button(page, 'Later').tap(), text(page, space));
});

road('start without an organisation', async (walk, page) => {
  await walk.step(() => walk.start({ as: 'new' }), button(page, 'Join Space'));
});

road('pull the list of spaces', async (walk, page) => {
  await walk.start({ as: 'member' });
  await text(page, space).waitFor();
  await walk.step(() => pull(page), text(page, space));
});

road('open a space', async (walk, page) => {
  await walk.start({ as: 'member' });
  await text(page, space).waitFor();
  await walk.step(() => text(page, space).tap(), page.getByRole('tab', { name: 'Community' }));
});

road('accept an invitation', async (walk, page) => {
  await walk.start({ as: 'member', organisation: 2 });
  await button(page, 'Check Invitation').waitFor();
  await walk.step(() => button(page, 'Check Invitation').tap(), button(page, 'Decline'));
  await walk.step(() => button(page, 'Join Space').tap(), page.getByRole('tab', { name: 'Community' }));
});

road('decline an invitation', async (walk, page) => {
  await walk.start({ as: 'member', organisation: 2 });
  await button(page, 'Check Invitation').tap();
  const decline = async () => {
    await button(page, 'Decline').tap();
    await page.getByRole('dialog').getByRole('button', { name: 'Decline' }).tap();
  };
  await walk.step(decline, page.locator('body').filter({ hasNotText: "You've been invited" }));
});
