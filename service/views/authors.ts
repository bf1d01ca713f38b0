import { profileIn, roleOf, spaceOf } from '../school/members';
import type { State } from '../state';

/** A person as the author of something in a space, also after they left it. */
export function authorOf(state: State, spaceId: number, userId: number) {
  const space = spaceOf(state, spaceId);
  const member = space.members.find((one) => one.userId === userId && one.status === 'PARTICIPATING');
  const profile = profileIn(state, space, userId);
  return {
    id: userId,
    displayName: profile?.displayName ?? '',
    pictureUrl: profile?.pictureUrl ?? '',
    email: member?.email ?? '',
    role: member ? roleOf(space, member) : null,
  };
}

/** What became of an author's account. */
export function fateOf(state: State, userId: number | undefined) {
  const account = state.accounts.find(({ id }) => id === userId);
  return { isDeletedUser: userId !== undefined && !account, isInactiveUser: account?.isInactive ?? false };
}
