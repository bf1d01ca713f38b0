import { ApiModule } from '../../../../api';
import { ApiError, orDone } from '../../../../api/failures';
import { useSource } from '../../../../services/loading/useSource';
import { StateAtoms, useAtomValue } from '../../../../state';
import { InstituteMemberRoleType, InstitutePlan } from '../../../../wire/organisations';
import type { InstituteSummaryItemDto } from '../../../../wire/records/institutes';
import type { PremiumHistoryItem } from '../../../../wire/records/premiumHistory';

const isManaged = ({ roleType }: InstituteSummaryItemDto) =>
  roleType === InstituteMemberRoleType.Owner || roleType === InstituteMemberRoleType.Admin;

async function loadSavedCodes(): Promise<PremiumHistoryItem[]> {
  const answer = await ApiModule.Space.GET_premium_history();
  if (!Array.isArray(answer)) throw new ApiError({ status: 400, data: answer });
  return answer;
}

/** Where the user may create a space: organisations that they manage, and those that a code has opened before. */
export function useWorkspaces() {
  const institutes = useAtomValue(StateAtoms.InstitutesAtom.state) ?? [];
  const { change, ...saved } = useSource({ of: [], load: loadSavedCodes });
  const managed = institutes.filter(isManaged);
  const isOwn = ({ instituteId }: PremiumHistoryItem) => managed.some(({ id }) => id === instituteId);
  return {
    saved,
    premium: managed.filter(({ plan }) => plan !== InstitutePlan.Free),
    free: managed.find(
      ({ plan, roleType }) => plan === InstitutePlan.Free && roleType === InstituteMemberRoleType.Owner,
    ),
    /** A code of an organisation that the user manages anyway says nothing new. */
    codes: (saved.data ?? []).filter((code) => !isOwn(code)),
    forget: ({ id }: PremiumHistoryItem) =>
      change({
        about: `code ${id}`,
        to: 'gone',
        show: (codes) => codes.filter((code) => code.id !== id),
        send: () => orDone(ApiModule.User.DELETE_premiumHistory(id)),
      }),
  };
}
