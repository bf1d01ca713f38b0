import { Language } from '../../src/wire/accounts';
import { MutateDto } from '../../src/wire/records/pushTokens';
import { IsEmail, IsEnum } from '../../src/wire/records/rules';
import {
  AgreementDto,
  ProfileCreateDto,
  ProfileUpdateDto,
  UserCreateDto,
  UserDeleteDto,
  UserUpdateDto,
} from '../../src/wire/records/userBodies';
import {
  type CurrentUserDto,
  type UserCourseDto,
  type UserEventItem,
  VerificationQueryDto,
} from '../../src/wire/records/users';
import { pick } from '../answers';
import { appPage } from '../appPage';
import { partners } from '../demo/partners';
import { found, refuse } from '../refusal';
import { routes } from '../route';
import { joinUrlOf, runningMeetings } from '../school/contents';
import { inLanguage, instituteOf, participation, spaceOf } from '../school/members';
import { newId } from '../state';
import { customToken } from '../token';

class ResetPasswordDto {
  @IsEmail() email!: string;
  @IsEnum(Language) language!: Language;
}

export const user = routes({
  'GET /users/current': ({ me }): CurrentUserDto => ({
    ...pick(me, 'id', 'language', 'isInactive'),
    email: me.email ?? null,
    profile: me.profile ?? null,
  }),
  'POST /users': ({ state, caller, now, body }) => {
    const { uuid, email, language, terms } = body(UserCreateDto);
    if (uuid !== caller.uid) refuse(403, { message: 'Only for oneself' });
    if (state.accounts.some((account) => account.uuid === uuid)) refuse(409, { message: 'User already exists' });
    const agreements = terms.map(({ topic, version }) => ({ topic, version, createdAt: now }));
    state.accounts.push({
      id: newId(state),
      uuid,
      email,
      language,
      isInactive: false,
      agreements,
      mutedNotices: new Set(),
    });
  },
  'PATCH /users/current': ({ me, body }) => void Object.assign(me, body(UserUpdateDto)),
  // Whoever comes back later signs in as before, and begins anew.
  'DELETE /users/': ({ state, me, body }) => {
    body(UserDeleteDto);
    state.accounts = state.accounts.filter((account) => account !== me);
  },
  'POST /users/activate': ({ me }) => {
    me.isInactive = false;
  },
  'POST /users/profile': ({ me, body }) => {
    const { firstName, lastName, pictureUrl } = body(ProfileCreateDto);
    me.profile = { firstName, lastName, pictureUrl };
  },
  'PATCH /users/profile': ({ me, body }) =>
    void Object.assign(found(me.profile, 'user/NOT_FOUND'), body(ProfileUpdateDto)),

  'POST /users/fcm': ({ me, body }) => void [me, body(MutateDto)],
  'DELETE /users/fcm': ({ me, body }) => void [me, body(MutateDto)],
  'GET /users/me/events': ({ state, me, now }): UserEventItem[] =>
    runningMeetings(state, me, now).map(({ id, title, spaceId }) => ({
      data: {
        courseName: inLanguage(spaceOf(state, spaceId).translations, me.language).name,
        liveSessionTitle: title,
        meeting: { joinUrl: joinUrlOf(id) },
      },
    })),
  'GET /users/v3/:id/courses': ({ state, me }): UserCourseDto[] =>
    state.spaces.flatMap((space) => {
      const mine = participation(space, me);
      const institute = pick(instituteOf(state, space.instituteId), 'translations');
      return mine
        ? { ...pick(space, 'instituteId', 'translations', 'logoUrl'), institute, myMemberInfo: pick(mine, 'isOwner') }
        : [];
    }),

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

  // Where it holds none, the service stumbles over it.
  'GET /users/salt/:email': ({ state, path }) => ({
    value: state.salts.get(path.email) ?? refuse(500, { message: 'Internal server error' }),
  }),
  'DELETE /users/salt/:email': ({ state, path }) => {
    if (!state.salts.delete(path.email)) refuse(500, { message: 'Internal server error' });
  },
  'GET /users/:email/provider': async ({ signIn, path }) => {
    const account = found(await signIn.find(path.email), 'user/NOT_FOUND');
    return account.providerUserInfo?.[0]?.providerId.replace('.com', '') ?? 'external_institute';
  },
  'POST /users/reset-password': async ({ signIn, body }) => {
    const { email } = body(ResetPasswordDto);
    found(await signIn.find(email), 'user/NOT_FOUND');
    await signIn.sendMail('PASSWORD_RESET', email);
  },
  'GET /users/verification': async ({ signIn, caller, query }) => {
    query(VerificationQueryDto);
    if (!caller.email) refuse(400, { message: 'No address to verify' });
    await signIn.sendMail('VERIFY_EMAIL', caller.email);
  },

  'GET /partners': () => partners,
  'GET /partners/:name': ({ path }) => {
    found(
      partners.find(({ name }) => name === path.name),
      'institute/NOT_FOUND',
    );
    // The page on which a partner's member signs in lets everybody through.
    return appPage('welcome/partners/signin', { token: customToken('partner') });
  },
});
