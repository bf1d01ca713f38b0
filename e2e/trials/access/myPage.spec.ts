import { demoPassword } from '../../../service/demo/identities';
import { at, fill, open, readable } from './readable';

const settings = [open, 'More', 'Account Settings', at('Account Settings')];
const notifications = [...settings, 'Notification', at('Notification')];
const account = [...settings, 'Account Information', at('Account Information')];
const password = fill({ Password: demoPassword });
const deletion = [...account, 'Delete Account', at('Delete Account')];
const agreed = [...deletion, 'I want to permanently delete my account.', 'Next', password];

readable([
  ['my page', 'member', [open, 'More'], 'Edit Profile'],
  ['profile', 'member', [open, 'More', 'Edit Profile'], 'About me'],
  ['profile picture', 'member', [open, 'More', 'Edit Profile', 'Edit Profile Picture'], 'Shuffle Avatar'],
  ['settings', 'member', settings, 'Sign Out'],
  ['language', 'member', [...settings, 'Language'], '한국어'],
  ['policies', 'member', [...settings, 'Policies'], 'Privacy Policy'],
  ['notifications', 'member', notifications, 'Push Notification'],
  ['push notifications', 'member', [...notifications, 'Push Notification'], /Receive various/],
  ['marketing', 'member', [...notifications, 'Marketing Information'], /Terminated/],
  ['account', 'member', account, 'Change Password'],
  ['names', 'member', [...account, 'Edit'], 'Edit User Information'],
  ['old password', 'member', [...account, 'Change Password'], /For security/],
  ['new password', 'member', [...account, 'Change Password', password, 'Next'], 'Confirm Password'],
  ['deletion', 'member', deletion, /personal information/],
  ['reasons to leave', 'member', [...agreed, 'Next', 'Something else'], 'Could you let us know what?'],
  ['owner who leaves', 'admin', deletion, 'Contact'],
]);
