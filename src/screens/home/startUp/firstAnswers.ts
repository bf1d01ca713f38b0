import { ApiModule } from '../../../api';
import { withHeadStart } from '../../../services/loading/headStart';
import { StorageManager } from '../../../services/StorageManager';

export const institutes = withHeadStart(ApiModule.Institute.GET_institutes_summary);
export const spacesOf = withHeadStart(ApiModule.Institute.GET_institutes_spaces);

/** Asks for what the home tab shows first while the account is still on its way. */
export async function askAhead() {
  institutes.begin();
  const last = await StorageManager.get('WORKSPACE_ID');
  if (typeof last === 'number') spacesOf.begin(last);
}
