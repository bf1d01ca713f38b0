import { chooseInstitute } from '../../../services/institutes/chooseInstitute';
import { rememberInstitute } from '../../../services/institutes/lastHome';
import { goBack } from '../../../services/navigation/QuorvelNavigationModule';
import { amend, StateAtoms } from '../../../state';
import type { InstituteSummaryItemDto } from '../../../wire/records/institutes';

/** Shows an organisation on the home tab, also after the next start. What was new in it no longer is. */
export function openInstitute(institute: InstituteSummaryItemDto) {
  const seen = { ...institute, hasNotiBadge: false };
  amend(StateAtoms.InstitutesAtom.state, (all) => all.map((one) => (one.id === seen.id ? seen : one)));
  chooseInstitute(seen);
  goBack();
  rememberInstitute(seen.id);
}
