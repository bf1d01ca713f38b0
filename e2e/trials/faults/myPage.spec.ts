import { demoPassword } from '../../../service/demo/identities';
import { arrive, button } from '../../fixtures';
import { road } from './road';
import { fill, text } from './steps';
import type { Walk } from './Walk';

type Page = Walk['page'];

async function openSettings(walk: Walk, page: Page) {
  await walk.start({ as: 'member' });
  await page.getByRole('tab', { name: 'More' }).tap();
  await button(page, 'Account Settings').tap();
}

road('change the organisation', async (walk, page) => {
  await walk.start({ as: 'member' });
  const open = async () => {
    await page.getByRole('button', { name: 'Hanbit High School' }).tap();
    await page.getByRole('button', { name: 'Riverside Learning Studio' }).tap();
  };
  await walk.step(open, text(page, 'Everyday English Club'));
});

road('look at an organisation that invites', async (walk, page) => {
  await walk.start({ as: 'admin' });
  await button(page, 'Check Now').tap();
  await text(page, 'My Organization').waitFor();
  await walk.step(() => button(page, 'Check Now').last().tap(), button(page, 'Check Invitation'));
});

road('edit the own profile', async (walk, page) => {
  await walk.start({ as: 'member' });
  await walk.step(() => page.getByRole('tab', { name: 'More' }).tap(), button(page, 'Edit Profile'));
  await button(page, 'Edit Profile').tap();
  await fill(page, { 'About me': 'I like lakes' });
  await walk.step(() => button(page, 'Save').tap(), text(page, 'Profile has been edited.'));
});

road('change the language', async (walk, page) => {
  await openSettings(walk, page);
  await button(page, 'Language').tap();
  const save = async () => {
    await page.getByRole('radio', { name: '한국어' }).tap();
    await button(page, 'Save').tap();
  };
  await walk.step(save, page.getByRole('tab', { name: '내 공간' }));
});

road('consent to marketing', async (walk, page) => {
  await openSettings(walk, page);
  await walk.step(() => button(page, 'Notification').tap(), button(page, 'Marketing Information'));
  await button(page, 'Marketing Information').tap();
  const consent = async () => {
    await page.getByRole('switch').tap();
    await button(page, 'Consent to marketing information').tap();
  };
  await walk.step(consent, text(page, 'Agreed On'));
});

road('change the password', async (walk, page) => {
  await openSettings(walk, page);
  await button(page, 'Account Information').tap();
  await button(page, 'Change Password').tap();
  await fill(page, { Password: demoPassword });
  await walk.step(() => button(page, 'Next').tap(), page.getByLabel('New Password'));
  await fill(page, { 'New Password': 'Correct-horse', 'Confirm Password': 'Correct-horse' });
  await walk.step(() => button(page, 'Change Password').last().tap(), text(page, 'Your password has been changed.'));
});

road('delete the account', async (walk, page) => {
  await openSettings(walk, page);
  await button(page, 'Account Information').tap();
  const agreement = page.getByRole('checkbox', { name: /permanently/ });
  await walk.step(() => button(page, 'Delete Account').tap(), agreement);
  await agreement.tap();
  await button(page, 'Next').tap();
  await fill(page, { Password: demoPassword });
  const reason = page.getByRole('checkbox', { name: 'Course ended' });
  await walk.step(() => button(page, 'Next').last().tap(), reason);
  await reason.tap();
  await walk.step(() => button(page, 'Delete').tap(), text(page, 'Thank you for using QUORVEL.'));
});

road('read the news', async (walk, page) => {
  await walk.start({ as: 'member' });
  await walk.step(() => page.getByRole('tab', { name: 'New Post' }).tap(), text(page, /^\d+ Comments$/));
});

road('answer an invitation among the notifications', async (walk, page) => {
  await walk.start({ as: 'member' });
  await page.getByRole('tab', { name: 'Notifications' }).tap();
  await walk.step(() => page.getByRole('tab', { name: 'Priority' }).tap(), button(page, 'Accept'));
  await walk.step(
    () => button(page, 'Accept').tap(),
    page.getByRole('tab', { name: 'Community' }),
    // Once it is accepted the notification goes, and the space is found where the others are.
    async () => {
      const accept = button(page, 'Accept');
      if (await accept.isVisible()) return accept.tap();
      return arrive(page, 'link', 'https://quorvel.example/course/5');
    },
  );
});
