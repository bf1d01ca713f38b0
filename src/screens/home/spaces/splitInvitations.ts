import { sortInvitations, type InvitedSpaces } from '../../../state/InstitutesAtom';
import type { SpaceInvitationItem } from '../../../wire/records/spaceInvitations';

/** Sorts invitations into those of the chosen organisation and those of organisations the user doesn't know yet. */
export function splitInvitations(
  invitations: SpaceInvitationItem[],
  chosen: number | undefined,
  mine: readonly number[],
): InvitedSpaces {
  const { selectedInstitute, otherInstitute } = sortInvitations(invitations, chosen);
  return { selectedInstitute, otherInstitute: otherInstitute.filter(({ institute }) => !mine.includes(institute.id)) };
}

/** Whether another organisation's invitation waits to be noticed. */
export const isNews = ({ selectedInstitute, otherInstitute }: InvitedSpaces) =>
  selectedInstitute.length === 0 && otherInstitute.some(({ isChecked }) => !isChecked);
