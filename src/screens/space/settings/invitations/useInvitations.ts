import { useState } from 'react';

import { ApiModule } from '../../../../api';
import { ApiError, NoAnswer } from '../../../../api/failures';
import { useSource } from '../../../../services/loading/useSource';
import { orTell, tell } from '../../../../services/overlays/tell';
import { privacy } from '../../../../services/privacy';
import { createRefused, useGivenBack } from '../../../../services/writing/useGivenBack';
import type { MemberResponseDto } from '../../../../wire/records/spaceMembers';
import type { Standing } from '../members/levels';

/** Somebody on the list, until it is sent. */
export interface Invited extends Standing, Pick<MemberResponseDto, 'email' | 'userId' | 'profile'> {}

/** Why the service would not take an address. */
const hindrances = {
  'invitation/already-participating-member': 'invite_toast_alreadyParticipating',
  'invitation/blocked-member': 'freeInvite_toast_block',
} as const;

const lookUp = async (courseId: number, email: string) =>
  (await ApiModule.Course.GET_course_search_by_email({ email, courseId })).data;

async function check(spaceId: number, email: string) {
  const { status, data } = await ApiModule.Course.POST_course_invitation_check(spaceId, { email });
  if (!data.isAbleToBeInvited) throw new ApiError({ status, data });
}

async function send(spaceId: number, list: Invited[]) {
  const body = list.map(({ email, userId, role }) => ({ email, roleId: role.id, userId: userId ?? undefined }));
  const { data } = await ApiModule.Course.POST_course_invitation(spaceId, body);
  if (!data) throw new NoAnswer('Nobody was invited');
}

const refusedLists = createRefused<Invited[]>();

/** A list of people to invite, and the address that is being written. */
export function useInvitations(spaceId: number) {
  const [email, setEmail] = useState('');
  const [standing, setStanding] = useState<Standing>();
  const { form: list, setForm: setList, giveBack } = useGivenBack<Invited[]>(refusedLists(`space ${spaceId}`), []);
  const isValid = privacy.isEmailValid(email);

  const account = useSource({
    of: isValid ? [spaceId, email] : null,
    load: () => lookUp(spaceId, email),
  });

  async function enlist(chosen: Standing) {
    await check(spaceId, email);
    // It may have been looked up in vain so far, and who has an account is invited by that.
    const { userId, profile } = account.data ?? (await lookUp(spaceId, email));
    setList((all) => [{ ...chosen, email, userId, profile: profile ?? undefined }, ...all]);
  }

  async function add() {
    if (!standing) return tell('roleFree_toast_authority', 'warning');
    if (list.some((one) => one.email === email)) return tell('Invite_toast_alreadyAdded', 'warning');
    if (!(await orTell(enlist(standing), hindrances, 'warning'))) return undefined;
    setStanding(undefined);
    // Meanwhile the next address may have been begun.
    setEmail((now) => (now === email ? '' : now));
    return undefined;
  }

  async function invite() {
    if (!(await orTell(send(spaceId, list)))) return giveBack();
    tell('freeInvite_button_inviteComplete', 'complete');
    return setList([]);
  }

  return {
    email,
    setEmail,
    isValid,
    isLookingUp: isValid && account.is === 'loading',
    /** Whose address it is; missing for an address without an account. */
    found: account.data?.profile ? account.data : undefined,
    standing,
    setStanding,
    list,
    add,
    invite,
    remove: (invited: Invited) => setList((all) => all.filter((one) => one !== invited)),
  };
}
