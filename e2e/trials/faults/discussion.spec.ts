import { arrive, button } from '../../fixtures';
import { road } from './road';
import { fill, space, text } from './steps';
import type { Walk } from './Walk';

async function openPost(walk: Walk, index: number, as: 'member' | 'admin' = 'member') {
  await walk.start({ as });
  if (as === 'admin') await button(walk.page, 'Later').tap();
  await text(walk.page, space).waitFor();
  const follow = () => arrive(walk.page, 'link', `https://quorvel.example/course/1/community/${index}`);
  return follow;
}

const write = (walk: Walk) => async () => {
  await fill(walk.page, { "What's on your mind? ": 'Hello there' });
  await button(walk.page, 'Send').tap();
};

road('read a post', async (walk, page) => {
  await walk.step(await openPost(walk, 99), text(page, '도서관 2층'));
});

road('write a comment', async (walk, page) => {
  await (
    await openPost(walk, 99)
  )();
  await text(page, '도서관 2층').waitFor();
  await walk.step(write(walk), text(page, 'Hello there'));
});

road('write into the own feedback room', async (walk, page) => {
  await walk.step(await openPost(walk, 97), text(page, 'Share your thoughts'));
  await walk.step(write(walk), text(page, 'Hello there'));
});

road('open a feedback room', async (walk, page) => {
  await walk.step(await openPost(walk, 87, 'admin'), text(page, 'Liam Foster'));
  await walk.step(() => text(page, 'Liam Foster').tap(), text(page, '냉장고 문을'));
});

road('make a feedback room', async (walk, page) => {
  await (
    await openPost(walk, 87, 'admin')
  )();
  await button(page, 'Got it').tap();
  await walk.step(() => button(page, 'Create chatroom').tap(), page.getByRole('radio').first());
  await page.getByRole('radio').first().tap();
  await button(page, 'Create').tap();
  await walk.step(write(walk), text(page, 'Hello there'));
});

road('report a post', async (walk, page) => {
  await (
    await openPost(walk, 99)
  )();
  await button(page, 'More').tap();
  await text(page, 'Report').tap();
  await fill(page, { Message: 'This is wrong and rude' });
  await walk.step(() => button(page, 'Send').last().tap(), text(page, 'Your inquiry has been received'));
});
