import { ApiModule } from '../../../../api';
import { createSendOnce } from '../../../../services/loading/useSendOnce';
import type { NewSpace } from '../../../../services/navigation/routes';
import { loadSpaceRecord } from '../../../../services/spaces/useSpaceRecord';
import { InstituteMemberRoleType, InstitutePlan } from '../../../../wire/organisations';
import type { SpaceDetailDto } from '../../../../wire/records/spaces';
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
export function creationOf(place: NewSpace) {
  const { sendOnce } = createSendOnce<SpaceDetailDto>();
  let before: number[] | undefined;
  return async (create: () => Promise<SpaceDetailDto>, { name, representative }: SpaceDraft) => {
    const known = before ?? (await ownSpaces(place));
    before = known;
    return sendOnce(create, async () => {
      const created = (await ownSpaces(place)).find((id) => !known.includes(id));
      if (created === undefined) return null;
      const record = await loadSpaceRecord(created);
      const [names] = record.translations;
      if (names?.name === name && names.representative === representative) return record;
      // Between two presses somebody has corrected them.
      const translations = [{ name, representative, language: record.mainLanguage }];
      return (await ApiModule.Course.PATCH_course(created, { translations })).data;
    });
  };
}
