import { currentLanguage } from '../../../../i18n';
import { FileHelper } from '../../../../services/files/FileHelper';
import type { PickedFile } from '../../../../services/files/PickedFile';
import { orTell, tell } from '../../../../services/overlays/tell';
import { loadSpaceRecord } from '../../../../services/spaces/useSpaceRecord';
import { rebase } from '../../../../services/writing/rebase';
import { amend, StateAtoms } from '../../../../state';
import type { SpaceDetailDto } from '../../../../wire/records/spaces';

const { SpacesAtom } = StateAtoms;

/** A space may have names in several languages: those in the reader's are shown and saved, or the first where there are none. */
const shownNames = ({ translations }: SpaceDetailDto) =>
  translations.find(({ name, language }) => name && language === currentLanguage()) ?? translations[0];

export function namesOf(record: SpaceDetailDto) {
  const names = shownNames(record);
  return { name: names?.name ?? '', representative: names?.representative ?? '' };
}

const showInTabs = (record: SpaceDetailDto) =>
  amend(SpacesAtom.selectedSpace, (open) =>
    open.id === record.id ? { ...open, ...namesOf(record), logoUrl: record.logoUrl } : open,
  );

export interface SpaceFields extends ReturnType<typeof namesOf> {
  /** A new one, where one was picked. */
  logo?: PickedFile;
}

/** Saves the names also when the logo can't be stored. */
export async function saveSpaceInfo(
  { id }: SpaceDetailDto,
  { logo, ...written }: SpaceFields,
  before: readonly SpaceFields[],
) {
  const stored = logo && (await FileHelper.uploadToS3(logo, 'image', `space/${id}-${Date.now()}`));
  const isLogoLost = logo !== undefined && !stored;
  if (isLogoLost) tell('total_alert_serverError', 'warning');
  const save = async () => {
    const latest = await loadSpaceRecord(id);
    const names = await rebase(written, before, namesOf(latest));
    const language = shownNames(latest)?.language ?? latest.mainLanguage;
    const body = { translations: [{ ...names, language }], ...(stored && { logoUrl: stored.url }) };
    showInTabs(await SpacesAtom.patchSpaceInfo(id, body));
  };
  const isSaved = await orTell(save());
  if (isSaved && !isLogoLost) tell('classMenu_toast_saved', 'complete');
  return { isSaved, isLogoLost };
}
