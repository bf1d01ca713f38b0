import { device } from '../../platform/device';
import { script } from '../../platform/script';
import { StateAtoms, store } from '../../state';
import type { SelectedInstitute } from '../../state/InstitutesAtom';
import type { SignedInUser } from '../../state/UserAtom';
import type { InstituteSummaryItemDto } from '../../wire/records/institutes';
import type { SpaceSummaryDto } from '../../wire/records/spaces';
import { StorageManager } from '../StorageManager';

const { InstitutesAtom, SpacesAtom, UserAtom } = StateAtoms;
const KEY = 'LAST_HOME';

interface LastHome {
  owner: string;
  /** Missing if an older version of the app has stored this. */
  account?: SignedInUser;
  institutes: InstituteSummaryItemDto[] | null;
  choice: SelectedInstitute;
  spaces: SpaceSummaryDto[];
}

/** With the version of the app, since the next one may have other records. */
const ownerOf = (uid: string) => `${uid} ${device.appVersion}`;

/** Whether the next start opens this organisation. A link opens another one only for the moment. */
const isNextStart = async ({ selectedInstitute }: SelectedInstitute) =>
  selectedInstitute.id === (await lastInstituteId());

/** Stores the account and the spaces, for the next start to show at once. */
export async function rememberHome(uid: string) {
  const account = store.get(UserAtom.state);
  const spaces = store.get(SpacesAtom.state);
  const choice = store.get(InstitutesAtom.selectedInstituteAtom);
  if (!account || !choice || !spaces) return;
  const last: LastHome = { owner: ownerOf(uid), account, institutes: store.get(InstitutesAtom.state), choice, spaces };
  if (await isNextStart(choice)) await StorageManager.set(KEY, JSON.stringify(last));
}

/** Shows what was stored, until the service has answered. False if there is nothing. */
export async function recallHome(uid: string): Promise<boolean> {
  const last = (await StorageManager.get(KEY)) as LastHome | undefined;
  // It is stored again once it is drawn. What a newer script can't read or draw would be in the way at every start.
  void forgetHome();
  if (last?.owner !== ownerOf(uid) || !last.account || !(await isNextStart(last.choice))) return false;
  store.set(UserAtom.state, last.account);
  store.set(InstitutesAtom.state, last.institutes);
  store.set(InstitutesAtom.selectedInstituteAtom, last.choice);
  store.set(SpacesAtom.state, last.spaces);
  return true;
}

/** The organisation that was open last on this device. */
export async function lastInstituteId() {
  const id = await StorageManager.get('WORKSPACE_ID');
  return typeof id === 'number' ? id : undefined;
}

export const rememberInstitute = (id: number) => void StorageManager.set('WORKSPACE_ID', String(id));

export const forgetHome = () => StorageManager.remove(KEY);

/** Restarts the app without what was stored of its last home. */
export async function restartAfresh() {
  await forgetHome();
  await script.restart();
}
