import { ApiModule } from '../../../api';
import { lastInstituteId } from '../../../services/institutes/lastHome';
import { withHeadStart } from '../../../services/loading/headStart';

export const institutes = withHeadStart(ApiModule.Institute.GET_institutes_summary);
export const spacesOf = withHeadStart(ApiModule.Institute.GET_institutes_spaces);

/** Asks for what the home tab shows first while the account is still on its way. */
export async function askAhead() {
  institutes.begin();
  const last = await lastInstituteId();
  if (last) spacesOf.begin(last);
}
