import { button } from '../../fixtures';
import { hold } from '../../touch';
import { link, open, readable, type Step } from './readable';

const follow = (index: number) => link(`/course/1/community/${index}`);
const post = [open, 'My Space', follow(99)];
const rooms = [open, 'Later', follow(87)];
const postMenu: Step = (page) => button(page, 'More').tap();
const commentMenu: Step = (page) => hold(page, page.getByText('도서관 2층에 관련 책이 있어요.').first());

readable([
  ['post', 'member', post, '도서관 2층에 관련 책이 있어요.'],
  ['menu of a comment', 'member', [...post, commentMenu], 'Copy'],
  ['attachments of a comment', 'member', [...post, 'Attach'], 'Image'],
  ['own feedback room', 'member', [open, 'My Space', follow(97)], 'Share your thoughts'],
  ['feedback rooms', 'admin', rooms, 'Liam Foster'],
  ['choice of a participant', 'admin', [...rooms, 'Got it', 'Create chatroom'], 'per page'],
  ['report', 'member', [...post, postMenu, (page) => page.getByText('Report').tap()], 'Send'],
]);
