import { PreLoginDto, RegisterDto } from '../../src/wire/records/auth';
import { refuse } from '../refusal';
import { routes } from '../route';
import { customToken } from '../token';

export const auth = routes({
  'POST /auth/prelogin': ({ state, body }) => {
    const { email } = body(PreLoginDto);
    return { isInactiveUser: state.accounts.some((account) => account.email === email && account.isInactive) };
  },
  'POST /auth/register': async ({ signIn, body }) => {
    const { email, password } = body(RegisterDto);
    if (await signIn.find(email)) refuse(400, { code: 'auth/email-already-in-use' });
    return { userRecord: await signIn.register(email, password) };
  },
  'POST /auth/postlogin': ({ state, caller: { uid } }) => ({
    requireRelogin: state.accounts.some((account) => account.uuid === uid && account.isInactive),
    customToken: customToken(uid),
  }),
});
