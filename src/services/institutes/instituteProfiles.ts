import { ApiModule } from '../../api';
import { StateAtoms, useAtomValue } from '../../state';
import type { InstituteProfiles } from '../../state/UserAtom';
import type { InstituteSummaryItemDto } from '../../wire/records/institutes';
import type { Wanted } from '../loading/useSource';

/** What to load for the user's own profile in an organisation. */
export const instituteProfiles = (institute: InstituteSummaryItemDto | undefined): Wanted<InstituteProfiles> => ({
  of: institute ? [institute.id] : null,
  load: async () => {
    const { data: profiles } = await ApiModule.Institute.GET_institutes_profile(institute?.alias ?? '');
    return { profiles, currentProfile: profiles[0] ?? null };
  },
  into: StateAtoms.UserAtom.instituteProfile,
});

/** The user's own profile in the chosen organisation; the account may stand there in its place. */
export function memberProfileIn(all: InstituteProfiles | null | undefined) {
  const profile = all?.currentProfile;
  return profile && !('provider' in profile) ? profile : undefined;
}

export const useMemberProfile = () => memberProfileIn(useAtomValue(StateAtoms.UserAtom.instituteProfile));
