import { AgreementDto, UserUpdateDto } from '../../src/wire/records/userBodies';
import { found, refuse } from '../refusal';
import { routes } from '../route';

export const user = routes({
  'GET /users/current': ({ me }) => me,
  'PATCH /users/current': ({ me, body }) => void Object.assign(me, body(UserUpdateDto)),
  'POST /users/activate': ({ me }) => {
    me.isInactive = false;
  },
  'POST /users/fcm': ({ me }) => void me,
  'DELETE /users/fcm': ({ me }) => void me,
  'GET /users/me/events': () => [],

  'GET /users/agreement': ({ me }) => me.agreements,
  'POST /users/agreement': ({ me, now, body }) => {
    const { topic, version } = body(AgreementDto);
    if (me.agreements.some((agreement) => agreement.topic === topic))
      refuse(400, { message: 'User already agreed on given topic' });
    const agreement = { topic, version, createdAt: now };
    me.agreements.push(agreement);
    return agreement;
  },
  'DELETE /users/agreement': ({ me, body }) => {
    const { topic } = body(AgreementDto);
    const left = me.agreements.filter((agreement) => agreement.topic !== topic);
    if (left.length === me.agreements.length) refuse(400, { message: 'User already disagreed on that term' });
    me.agreements = left;
  },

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
