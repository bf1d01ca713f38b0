import { at, link, open, readable, type Step, stored } from './readable';

const meeting: Step = (_page, world) => {
  const data = { courseName: 'Physics', liveSessionTitle: 'Momentum', meeting: { joinUrl: 'https://meet.example/1' } };
  return world.fault({ path: '/users/me/events', status: 200, body: [{ data }] });
};
const shutdown: Step = (_page, world) =>
  world.document('configs/shutdown', {
    isShutdownApp: true,
    start: '2027-03-22T00:05:00.000Z',
    end: '2027-03-22T03:00:00.000Z',
    shutDownNote: { title: { en: 'We are moving' }, description: { en: 'New rooms' } },
  });
const newVersion: Step = (_page, world) =>
  world.document('configs/android', { minimumVersion: '4.2.9', version: '4.3' });

const invited = [stored('WORKSPACE_ID', '2'), open, 'Check Invitation'];

/** Holds something once the tour was taken. */
const TOUR = 'ON_BOARDING_4.0_MAIN_220812';

readable([
  ['spaces', 'member', [open], 'Web Programming Studio'],
  ['inactive spaces', 'member', [open, 'Inactive space'], /Chemistry/],
  ['live meeting', 'member', [meeting, open], 'Join'],
  ['invited to an organisation', 'admin', [open], 'Later'],
  ['invitation', 'member', invited, 'Decline'],
  ['declining', 'member', [...invited, 'Decline'], 'Cancel'],
  ['organisations', 'admin', [open, 'Check Now', at('My Organization')], 'Join Space'],
  ['news', 'member', [open, 'New Post'], /Comments/],
  ['notifications of spaces', 'member', [open, 'Notifications, New', at('Notification')], 'All Read'],
  ['space of the notifications', 'member', [open, 'Notifications, New', 'All Spaces'], 'Select Space'],
  ['no organisation', 'new', [open], 'Join Space'],
  ['account sheet', 'new', [open, 'Manage Account'], 'Sign Out'],
  ['tour offered', 'member', [stored(TOUR, ''), open], 'Meet Now'],
  ['tour', 'member', [stored(TOUR, ''), open, 'Meet Now'], /Newly improved/],
  ['shutdown', 'member', [shutdown, open], 'We are moving'],
  ['new version', 'member', [newVersion, open], 'QUORVEL is updated!'],
  ['space', 'admin', [open, 'Later', link('/course/1')], 'Insights'],
]);
