import { ApiModule } from '../../../../api';
import { sendOnce } from '../../../../services/loading/sendOnce';
import type { NewSpace } from '../../../../services/navigation/routes';
import { loadSpaceRecord } from '../../../../services/spaces/useSpaceRecord';
import { InstituteMemberRoleType, InstitutePlan } from '../../../../wire/organisations';
import type { SpaceDetailDto } from '../../../../wire/records/spaces';
import type { SpaceDraft } from './draft';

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

/** Creates a space, and only one: when the answer was lost, it is the one of this name that was not there before. */
export async function createOnce(
  place: NewSpace,
  draft: SpaceDraft,
  create: (place: NewSpace) => Promise<SpaceDetailDto>,
) {
  const before = await look(place);
  const findCreated = async () => {
    const created = (await look(place)).ownSpaces.filter((id) => !before.ownSpaces.includes(id));
    const records = await Promise.all(created.map(loadSpaceRecord));
    return records.find(({ translations }) => translations.some(({ name }) => name === draft.name)) ?? null;
  };
  // The organisation may have come into being with a space whose answer was lost.
  const home = place.isPremium ? place : { ...place, instituteId: before.instituteId };
  return sendOnce(['space', place, draft], () => create(home), findCreated);
}
