import type { World } from '../../fixtures';
import { at, fill, open, readable, type Step } from './readable';

/** The sign-in server is the same for all tests. */
const newcomer = ({ number }: World) => `ada${number}@example.com`;
const register = [
  open,
  'Sign-up',
  at('Sign-up'),
  fill({ Email: newcomer, Password: 'Correct-horse', 'Confirm Password': 'Correct-horse' }),
  'Sign-up',
  at('Verify Email'),
];
const verify: Step = async (page, world) => page.request.get(await world.mail(newcomer(world)));
const terms = [...register, verify, 'Verification Complete', at('Terms & Conditions')];
const forgotten = [open, 'Sign-in', 'Forgot your password?', at('Reset Password')];

readable([
  ['welcome', null, [open], 'Sign-in'],
  ['sign in', null, [open, 'Sign-in'], 'Forgot your password?'],
  ['partners', null, [open, 'Sign-in', 'Sign-in with SSO'], 'Hanbit University'],
  ['sign up, with a fault', null, [open, 'Sign-up', fill({ Email: 'ada', Password: 'short' })], /valid email/],
  ['forgotten password', null, forgotten, 'Next'],
  ['reset mail', null, [...forgotten, fill({ Email: 'admin@example.com' }), 'Next'], 'admin@example.com'],
  [
    'no password to reset',
    null,
    [...forgotten, fill({ Email: 'google@example.com' }), 'Next'],
    /linked to your Google/,
  ],
  ['address to verify', null, register, 'Verification Complete'],
  ['terms', null, terms, /over 14/],
  ['name', null, [...terms, 'I have read and agree to all of the following.', 'Agree'], 'First Name'],
]);
