import type { SignedInUser } from '../../state/UserAtom';

/** How an account signs in, by the name that the service or the sign-in server has for it. */
export const signInProvider = (name = ''): SignedInUser['provider'] =>
  (['google', 'apple', 'password'] as const).find((provider) => name.includes(provider)) ?? 'sso';
