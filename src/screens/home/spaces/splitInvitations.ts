import { sortInvitations, type InvitedSpaces } from '../../../state/InstitutesAtom';
import type { SpaceInvitationItem } from '../../../wire/records/spaceInvitations';

interface Split {
  invited: InvitedSpaces | null;
  /** Another organisation's invitation waits to be noticed. */
  isNews: boolean;
}

/** Sorts invitations into those of the chosen organisation and those of organisations the user doesn't know yet. */
export function splitInvitations(
  invitations: SpaceInvitationItem[],
  chosen: number | undefined,
  mine: readonly number[],
): Split {
  const { selectedInstitute, otherInstitute: others } = sortInvitations(invitations, chosen);
  const otherInstitute = others.filter(({ institute }) => !mine.includes(institute.id));
  return {
    invited: selectedInstitute.length + otherInstitute.length > 0 ? { selectedInstitute, otherInstitute } : null,
    isNews: selectedInstitute.length === 0 && otherInstitute.some(({ isChecked }) => !isChecked),
  };
}
