import { ApiModule } from '../../../../api';
import { sendOnce } from '../../../../services/loading/sendOnce';
import type { NewSpace } from '../../../../services/navigation/routes';
import { loadSpaceRecord } from '../../../../services/spaces/useSpaceRecord';
import { InstituteMemberRoleType, InstitutePlan } from '../../../../wire/organisations';
import type { SpaceDetailDto } from '../../../../wire/records/spaces';

/** Where the new space is to be, and what its founder owns there. Nobody has more than one free organisation. */
async function look({ instituteId }: NewSpace): Promise<{ instituteId?: number; ownSpaces: readonly number[] }> {
  const { data: institutes } = await ApiModule.Institute.GET_institutes_summary();
  const institute = institutes.find(({ id, plan, roleType }) =>
    instituteId ? id === instituteId : plan === InstitutePlan.Free && roleType === InstituteMemberRoleType.Owner,
  );
  if (!institute) return { instituteId, ownSpaces: [] };
  const { data: spaces } = await ApiModule.Institute.GET_institutes_spaces(institute.id);
  return { instituteId: institute.id, ownSpaces: spaces.filter(({ isOwner }) => isOwner).map(({ id }) => id) };
}

/** Creates a space, and only one of the same `words`: when the answer was lost, it is the one that was not there before. */
export async function createOnce(place: NewSpace, create: (place: NewSpace) => Promise<SpaceDetailDto>, words: object) {
  const before = await look(place);
  const findCreated = async () => {
    const created = (await look(place)).ownSpaces.find((id) => !before.ownSpaces.includes(id));
    return created === undefined ? null : loadSpaceRecord(created);
  };
  // The organisation may have come into being with a space whose answer was lost.
  const home = place.isPremium ? place : { ...place, instituteId: before.instituteId };
  return sendOnce(words, () => create(home), findCreated);
}
