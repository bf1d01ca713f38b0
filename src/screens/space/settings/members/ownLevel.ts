import { inBackground } from '../../../../api/failures';
import { t } from '../../../../i18n';
import { RouteManager } from '../../../../services/arrivals/RouteManager';
import { ask } from '../../../../services/overlays/ask';
import { amend, StateAtoms } from '../../../../state';
import type { MemberResponseDto } from '../../../../wire/records/spaceMembers';
import type { SpaceDetailDto } from '../../../../wire/records/spaces';
import { levelNames, type Level, type Standing } from './levels';

const { SpacesAtom } = StateAtoms;

/** Whoever steps down can't step up again alone. */
export const askToStepDown = (from: Level, to: Level, onCancel: () => void) =>
  ask({
    text: 'freeMember_alert_changeAuthority',
    values: { presentAuthority: t(levelNames[from]), newAuthority: t(levelNames[to]) },
    action: ['Word_Confirm', 'Word_Do_It'],
    onCancel,
  });

/** Lets the whole app know what the user may do in the open space from now on. */
export function takeOwnStanding(record: SpaceDetailDto, member: MemberResponseDto, { level, role }: Standing) {
  const isOwner = level === 'owner';
  amend(SpacesAtom.selectedSpaceInfo, (open) =>
    open.id === record.id ? { ...open, myMemberInfo: { ...member, isOwner, role } } : open,
  );
  amend(SpacesAtom.selectedSpace, (open) =>
    open.id === record.id ? { ...open, isOwner, isAdmin: level !== 'participant' } : open,
  );
  inBackground(RouteManager.refreshSpaceList(record.institute.id));
}
