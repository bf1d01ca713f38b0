import { arrive } from '../../fixtures';
import { road } from './road';
import { space, text } from './steps';

/** What comes from outside while the app runs, and the tab or words that it leads to; each from organisation 1. */
const arrivals: [what: string, type: 'link' | 'notification', detail: unknown, leadsTo: string | RegExp][] = [
  ['a link to a space elsewhere', 'link', 'https://quorvel.example/course/4', 'Community'],
  ['a link to a post', 'link', 'https://quorvel.example/course/1/community/7', 'Start a 1:1 chat with your Admin'],
  ['a push of a space elsewhere', 'notification', { instituteId: '2', courseId: '4' }, 'Community'],
  [
    'a push of an invitation',
    'notification',
    { notificationType: 'COURSE_INVITATION', instituteId: '2', courseId: '5' },
    /to a Space as a Participant/,
  ],
];
for (const [what, type, detail, leadsTo] of arrivals)
  road(what, async (walk, page) => {
    await walk.start({ as: 'member' });
    await text(page, space).waitFor();
    await walk.step(() => arrive(page, type, detail), text(page, leadsTo));
  });
