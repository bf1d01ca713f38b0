import { refuse } from './refusal';

/** Whom an ID token names. */
export interface Caller {
  uid: string;
  email?: string;
}

const project = process.env.EXPO_PUBLIC_FIREBASE_PROJECT_ID ?? '';

/**
 * Who sent an ID token. The sign-in emulator signs none of its tokens, so there is nothing to verify but the claims;
 * never let this reader run where people have real accounts.
 */
export function readToken(token: string): Caller {
  const claims = readClaims(token) ?? {};
  const valid =
    claims.aud === project &&
    claims.iss === `https://securetoken.google.com/${project}` &&
    Number(claims.exp) * 1000 > Date.now();
  if (!valid) refuse(401, { code: 'auth/invalid-token', message: 'Invalid ID token' });
  return {
    uid: String(claims.sub),
    email: typeof claims.email === 'string' ? claims.email : undefined,
  };
}

function readClaims(token: string): Record<string, unknown> | undefined {
  try {
    return JSON.parse(Buffer.from(token.split('.')[1] ?? '', 'base64url').toString());
  } catch {
    return undefined;
  }
}

/** With this the sign-in server lets a person in; its emulator takes it unsigned. */
export const customToken = (uid: string): string => JSON.stringify({ uid });
