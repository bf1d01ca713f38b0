import { ApiModule } from '../../../../api';
import type { SendOnce } from '../../../../services/loading/useSendOnce';
import type { NewSpace } from '../../../../services/navigation/routes';
import { loadSpaceRecord } from '../../../../services/spaces/useSpaceRecord';
import { InstituteMemberRoleType, InstitutePlan } from '../../../../wire/organisations';
import type { SpaceDetailDto } from '../../../../wire/records/spaces';
import { correctSpace } from './createSpace';
import type { SpaceDraft } from './draft';

/** The spaces that the user owns where the new one is to be: nobody has more than one free organisation. */
async function ownSpaces({ instituteId }: NewSpace) {
  const { data: institutes } = await ApiModule.Institute.GET_institutes_summary();
  const place = institutes.find(({ id, plan, roleType }) =>
    instituteId ? id === instituteId : plan === InstitutePlan.Free && roleType === InstituteMemberRoleType.Owner,
  );
  if (!place) return [];
  const { data: spaces } = await ApiModule.Institute.GET_institutes_spaces(place.id);
  return spaces.filter(({ isOwner }) => isOwner).map(({ id }) => id);
}

/** Creates a space, and never a second one when the answer was lost: then it is the one that was not there before. */
export async function createOnce(
  place: NewSpace,
  draft: SpaceDraft,
  create: () => Promise<SpaceDetailDto>,
  sendOnce: SendOnce<SpaceDetailDto>,
) {
  const known = await ownSpaces(place);
  const findCreated = async () => {
    const created = (await ownSpaces(place)).find((id) => !known.includes(id));
    return created === undefined ? null : loadSpaceRecord(created);
  };
  return sendOnce(create, findCreated, JSON.stringify(draft), (created) => correctSpace(created, draft));
}
