import { ApiModule } from '../api';
import type { InstituteMemberProfile } from '../wire/records/instituteMembers';
import type { CurrentUserDto, UserEventItem } from '../wire/records/users';
import { keyedAtom } from './keyedAtom';
import { amend } from './loaded';
import { store } from './store';

export interface SignedInUser extends CurrentUserDto {
  displayName: string;
  provider: 'google' | 'apple' | 'password' | 'sso';
}

export interface InstituteProfiles {
  profiles: InstituteMemberProfile[];
  /** The account itself stands in for a user without an organisation. */
  currentProfile: InstituteMemberProfile | SignedInUser | null;
}

export const UserAtom = {
  state: keyedAtom<SignedInUser | null>('userAtom', null),
  /** The account could not be loaded, so nobody knows yet whether there is one. */
  isOutOfReach: keyedAtom('isOutOfReachAtom', false),
  /** The user's running live meetings. */
  userEvent: keyedAtom<UserEventItem[] | null>('userEventAtom', null),
  /** The member profiles in the chosen organisation, and the one in use. */
  instituteProfile: keyedAtom<InstituteProfiles | null>('instituteProfileAtom', null),

  async patchUserAtom(profile: Partial<NonNullable<CurrentUserDto['profile']>>) {
    await ApiModule.User.PATCH_userProfile(profile);
    amend(UserAtom.state, (user) => (user.profile ? { ...user, profile: { ...user.profile, ...profile } } : user));
  },

  getUserLanguageCode: () => store.get(UserAtom.state)?.language,
};
