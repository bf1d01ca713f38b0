import { found, refuse } from '../refusal';
import { routes } from '../route';

export const user = routes({
  'GET /users/current': ({ me }) => me,
  'POST /users/activate': ({ me }) => {
    me.isInactive = false;
  },
  'POST /users/fcm': ({ me }) => void me,
  'DELETE /users/fcm': ({ me }) => void me,
  'GET /users/me/events': () => [],

  'GET /users/salt/:email': ({ state, path }) => ({ value: found(state.salts.get(path.email), 'user/NOT_FOUND') }),
  'DELETE /users/salt/:email': ({ state, path }) => {
    state.salts.delete(path.email);
  },
  'GET /users/:email/provider': async ({ signIn, path }) => {
    const account = found(await signIn.find(path.email), 'user/NOT_FOUND');
    const provider = account.providerUserInfo?.[0]?.providerId ?? 'sso';
    return provider.replace('.com', '');
  },
  'GET /users/verification': async ({ signIn, identity }) => {
    if (!identity.email) refuse(400, { message: 'No address to verify' });
    await signIn.sendMail('VERIFY_EMAIL', identity.email);
  },
});
