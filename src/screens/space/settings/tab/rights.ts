import { InstitutePlan } from '../../../../wire/organisations';
import type { SpaceSummaryDto } from '../../../../wire/records/spaces';

/** Who gets to see a setting. */
export type PermissionKind = 'all' | 'all_admin' | 'premium_admin' | 'cocreate';

type Rights = Pick<SpaceSummaryDto, 'isAdmin' | 'isCocreateActive'>;

/** The plan is that of the organisation; the space has one of its own, which decides other things. */
export function validateRenderMenu(kind: PermissionKind, space: Rights, plan: InstitutePlan | undefined): boolean {
  const isPaid = plan !== undefined && plan !== InstitutePlan.Free;
  switch (kind) {
    case 'all':
      return true;
    case 'all_admin':
      return space.isAdmin;
    case 'premium_admin':
      return isPaid && space.isAdmin;
    case 'cocreate':
      return isPaid && (space.isAdmin || space.isCocreateActive);
  }
}
