import { demoPassword } from '../../../service/demo/identities';
import { button } from '../../fixtures';
import { road } from './road';
import { fill, space, text } from './steps';

road('start signed out', async (walk, page) => {
  await walk.step(() => walk.start(), button(page, 'Sign-in'));
});

road('sign in', async (walk, page) => {
  await walk.start();
  await button(page, 'Sign-in').tap();
  await fill(page, { Email: 'member@example.com', Password: demoPassword });
  await walk.step(() => button(page, 'Sign-in').tap(), text(page, space));
});

road('sign in through a partner', async (walk, page) => {
  await walk.start();
  await button(page, 'Sign-in').tap();
  await walk.step(
    () => button(page, 'Sign-in with SSO').tap(),
    page.getByRole('radio', { name: 'Hanbit University' }),
    // There is nothing to press on that page, so they go back and come again.
    async () => {
      await page.goBack();
      await button(page, 'Sign-in with SSO').tap();
    },
  );
});

road('sign up', async (walk, page) => {
  const [email, password] = ['ada@example.com', 'Correct-horse'];
  await walk.start();
  await button(page, 'Sign-up').tap();
  await fill(page, { Email: email, Password: password, 'Confirm Password': password });
  const verified = button(page, 'Verification Complete');
  const signUp = button(page, 'Sign-up');
  // Whoever has an account by then, but is not signed in, is asked to do that.
  const goOn = async () => {
    if (await signUp.isVisible()) return signUp.tap();
    await fill(page, { Email: email, Password: password });
    await button(page, 'Sign-in').tap();
  };
  await walk.step(() => signUp.tap(), verified, goOn);
  const mail = await walk.world.mail(email).catch(async () => {
    walk.endFault();
    await button(page, 'Resend Email').tap();
    return walk.world.mail(email);
  });
  await page.request.get(mail);
  await walk.step(() => verified.tap(), button(page, 'Agree'));
  for (const term of [/over 14/, /Terms of Service/, /Personal Information/])
    await page.getByRole('checkbox', { name: term }).tap();
  await walk.step(() => button(page, 'Agree').tap(), page.getByLabel('First Name'));
  await fill(page, { 'First Name': 'Ada', 'Last Name': 'Lovelace' });
  await walk.step(() => button(page, 'Confirm').tap(), button(page, 'Join Space'));
});

road('reset a password', async (walk, page) => {
  await walk.start();
  await button(page, 'Sign-in').tap();
  await button(page, 'Forgot your password?').tap();
  await page.getByRole('heading', { name: 'Reset Password' }).waitFor();
  await fill(page, { Email: 'member@example.com' });
  await walk.step(() => button(page, 'Next').tap(), text(page, 'Email sent!'));
  await walk.step(() => button(page, 'Resend Email').tap(), page.getByRole('alert'));
});

road('sign out', async (walk, page) => {
  await walk.start({ as: 'new' });
  await button(page, 'Manage Account').tap();
  await walk.step(() => text(page, 'Sign out').tap(), button(page, 'Sign-in'));
});
