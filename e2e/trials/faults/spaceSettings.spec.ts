import { button } from '../../fixtures';
import { answer, open } from '../../spaces';
import { road } from './road';
import { fill, text } from './steps';
import type { Walk } from './Walk';

type Page = Walk['page'];

/** The settings of a space, as its owner. */
async function openSettings(walk: Walk, page: Page) {
  await walk.start({ as: 'admin' });
  await button(page, 'Later').tap();
  await text(page, 'Physics I').tap();
  await page.getByRole('tab', { name: 'Settings' }).tap();
}

/** Somebody without an organisation is led to one by the first button. */
const create = async (page: Page) => {
  await button(page, 'Create Space').tap();
  await page.getByRole('button', { name: /^Create Space in Free Organization/ }).tap();
  await page.getByRole('radio', { name: 'Academy' }).tap();
  await fill(page, { 'Space Name': 'Chess club' });
  await page.getByRole('radio', { name: 'Instructor' }).tap();
};

road('join a space with a code', async (walk, page) => {
  await walk.start({ as: 'new' });
  await button(page, 'Join Space').tap();
  await fill(page, { 'Invitation Code': 'LEARN1' });
  await walk.step(() => button(page, 'Next').tap(), text(page, 'You are joining'));
  await button(page, 'Next').tap();
  await page.getByRole('radio', { name: 'Student' }).tap();
  await walk.step(() => button(page, 'Join Space').tap(), page.getByRole('tab', { name: 'Community' }));
});

road('create a space', async (walk, page) => {
  await walk.start({ as: 'new' });
  await create(page);
  await walk.step(() => button(page, 'Create').tap(), button(page, 'Next Time'));
  await walk.step(() => button(page, 'Next Time').tap(), page.getByRole('tab', { name: 'Community' }));
});

road('leave a space', async (walk, page) => {
  await walk.start({ as: 'member' });
  await text(page, 'Physics I').tap();
  await page.getByRole('tab', { name: 'Settings' }).tap();
  const leave = async () => {
    await button(page, 'Leave').tap();
    await answer(page, 'Leave');
  };
  await walk.step(leave, page.getByRole('tab', { name: 'My Space' }));
});

road('rename a space', async (walk, page) => {
  await openSettings(walk, page);
  await walk.step(() => open(page, 'Space Information'), page.getByRole('textbox', { name: 'Space Name' }));
  await fill(page, { 'Space Name': '물리학 II' });
  await walk.step(() => button(page, 'Save').tap(), text(page, 'Saved'));
});

road('close a space', async (walk, page) => {
  await openSettings(walk, page);
  await open(page, 'Active/Inactive');
  const close = async () => {
    await page.getByRole('switch').tap();
    await answer(page, 'Confirm');
  };
  await walk.step(close, text(page, 'Space has been deactivated.'));
});

road('remove a member', async (walk, page) => {
  await openSettings(walk, page);
  await walk.step(() => open(page, 'Manage Members'), text(page, 'Name (2)'));
  await button(page, 'Edit').tap();
  const remove = async () => {
    await page.getByRole('button', { name: /^Remove / }).tap();
    await answer(page, 'Confirm');
  };
  await walk.step(remove, text(page, 'No Members'));
});

road('raise a member', async (walk, page) => {
  await openSettings(walk, page);
  await open(page, 'Manage Members');
  await button(page, 'Edit').tap();
  const raise = async () => {
    await page.getByRole('button', { name: /^Admin, / }).tap();
    const sheet = page.getByRole('dialog', { name: 'Access Level', exact: true });
    await sheet.getByRole('radio', { name: 'Owner' }).tap();
    await sheet.getByRole('button', { name: 'Done' }).tap();
  };
  await walk.step(raise, page.getByRole('button', { name: /^Owner, / }).nth(1));
});

road('invite somebody', async (walk, page) => {
  await openSettings(walk, page);
  await walk.step(() => open(page, 'Invite Members'), text(page, 'Select Role'));
  await text(page, 'Select Role').tap();
  await answer(page, 'Done');
  const write = () => fill(page, { Email: 'new@example.com' });
  await walk.step(write, text(page, 'Noah Bennett'), async () => {
    await fill(page, { Email: '' });
    await write();
  });
  await walk.step(() => button(page, 'Add').tap(), text(page, 'Added Member List'));
  await walk.step(() => button(page, 'Confirm').tap(), button(page, 'Invite Complete'));
});

road('replace a code', async (walk, page) => {
  await openSettings(walk, page);
  await open(page, 'Invitation Code/Link');
  await walk.step(() => open(page, 'Share Admin Code/Link'), text(page, 'TEACH1'));
  const replace = async () => {
    await button(page, 'Reset code').tap();
    await answer(page, 'Confirm');
  };
  await walk.step(replace, page.locator('body').filter({ hasNotText: 'TEACH1' }));
  await walk.step(() => page.getByRole('switch').tap(), text(page, 'Code is inactive.'));
});

road('add a role', async (walk, page) => {
  await openSettings(walk, page);
  await walk.step(() => open(page, 'Roles'), button(page, 'Add Role'));
  await button(page, 'Add Role').tap();
  await fill(page, { 'Role Name (ko)': '조교', 'Role Name (en)': 'Tutor' });
  await page.getByRole('button', { name: /^Access Level/ }).tap();
  await answer(page, 'Done');
  await walk.step(() => button(page, 'Add Role').tap(), text(page, 'Tutor'));
  await walk.step(() => button(page, 'Remove Tutor').tap(), page.locator('body').filter({ hasNotText: 'Tutor' }));
});
