import { useState } from 'react';

import { ApiModule } from '../../../../api';
import { ApiError, NoAnswer } from '../../../../api/failures';
import { useOneAtATime } from '../../../../services/loading/useOneAtATime';
import { useSource } from '../../../../services/loading/useSource';
import { orTell, tell } from '../../../../services/overlays/tell';
import { privacy } from '../../../../services/privacy';
import { createNewForms, useForm } from '../../../../services/writing/useForm';
import type { CourseInviteDto } from '../../../../wire/records/spaceInvitations';
import type { MemberResponseDto } from '../../../../wire/records/spaceMembers';
import type { SpaceDetailDto } from '../../../../wire/records/spaces';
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

async function send(spaceId: number, body: CourseInviteDto[]) {
  const { data } = await ApiModule.Course.POST_course_invitation(spaceId, body);
  if (!data) throw new NoAnswer('Nobody was invited');
}

const nobody: { list: Invited[]; email: string } = { list: [], email: '' };
const lists = createNewForms<typeof nobody>();

/** A list of people to invite, and the address that is being written. */
export function useInvitations({ id: spaceId, roles }: SpaceDetailDto, onFailure: () => void) {
  const [standing, setStanding] = useState<Standing>();
  const { fields, edit, save, isBusy: isInviting } = useForm(nobody, lists(`space ${spaceId}`));
  const { list, email } = fields;
  const { run, isBusy: isAdding } = useOneAtATime();
  const isValid = privacy.isEmailValid(email);

  const account = useSource({
    of: isValid ? [spaceId, email] : null,
    load: () => lookUp(spaceId, email),
  });

  async function enlist(chosen: Standing) {
    await check(spaceId, email);
    // It may have been looked up in vain so far, and who has an account is invited by that.
    const { userId, profile } = account.data ?? (await lookUp(spaceId, email));
    edit((now) => ({ list: [{ ...chosen, email, userId, profile: profile ?? undefined }, ...now.list] }));
  }

  async function add() {
    if (!isValid) return tell('email_invalid', 'warning');
    if (!standing) return tell('roleFree_toast_authority', 'warning');
    if (list.some((one) => one.email.toLowerCase() === email.toLowerCase()))
      return tell('Invite_toast_alreadyAdded', 'warning');
    if (!(await orTell(enlist(standing), hindrances, 'warning'))) return undefined;
    // Meanwhile the next one may have been begun.
    setStanding((now) => (now === standing ? undefined : now));
    edit((now) => ({ email: now.email === email ? '' : now.email }));
    return undefined;
  }

  /** The chosen role, or the first one of its level where another administrator has deleted it since. */
  const roleOf = ({ role }: Invited) =>
    roles.find(({ id }) => id === role.id) ?? roles.find(({ permission }) => permission === role.permission) ?? role;

  async function invite({ list: invited }: typeof nobody) {
    const body = invited.map((one) => ({ email: one.email, roleId: roleOf(one).id, userId: one.userId ?? undefined }));
    if (!(await orTell(send(spaceId, body)))) {
      onFailure();
      return false;
    }
    // Somebody may have been added meanwhile.
    edit((now) => ({ list: now.list.filter((one) => !invited.includes(one)) }));
    tell('freeInvite_button_inviteComplete', 'complete');
    return true;
  }

  return {
    email,
    setEmail: (text: string) => edit({ email: text }),
    isValid,
    isLookingUp: isValid && account.is === 'loading',
    /** Whose address it is; missing for an address without an account. */
    found: account.data?.profile ? account.data : undefined,
    standing,
    setStanding,
    list,
    roleOf,
    add: () => void run(add),
    isAdding,
    /** An address that is written and not added yet comes to the others first: it would look invited. */
    invite: () => (email ? void run(add) : save(invite)),
    isInviting,
    remove: (invited: Invited) => edit((now) => ({ list: now.list.filter((one) => one !== invited) })),
  };
}
