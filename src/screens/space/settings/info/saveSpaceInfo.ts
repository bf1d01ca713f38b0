import { currentLanguage } from '../../../../i18n';
import { FileHelper } from '../../../../services/files/FileHelper';
import type { PickedFile } from '../../../../services/files/PickedFile';
import { orTell, tell } from '../../../../services/overlays/tell';
import { loadSpaceRecord } from '../../../../services/spaces/useSpaceRecord';
import { rebase } from '../../../../services/writing/rebase';
import { amend, StateAtoms } from '../../../../state';
import type { SpaceDetailDto } from '../../../../wire/records/spaces';

const { SpacesAtom } = StateAtoms;

/** The head of the space's tabs speaks the user's language, which need not be the one that was written. */
function showInTabs({ id, translations, logoUrl }: SpaceDetailDto) {
  const names = translations.find(({ language }) => language === currentLanguage()) ?? translations[0];
  amend(SpacesAtom.selectedSpace, (open) =>
    open.id === id && names ? { ...open, name: names.name, representative: names.representative, logoUrl } : open,
  );
}

/** The names in the space's main language: those are the ones that are saved. */
export function namesOf({ translations, mainLanguage }: SpaceDetailDto) {
  const names = translations.find(({ language }) => language === mainLanguage) ?? translations[0];
  return { name: names?.name ?? '', representative: names?.representative ?? '' };
}

export interface SpaceFields extends ReturnType<typeof namesOf> {
  /** A new one, where one was picked. */
  logo?: PickedFile;
}

/** Saves the names also when the logo can't be stored. */
export async function saveSpaceInfo(
  { id, mainLanguage }: SpaceDetailDto,
  { logo, ...written }: SpaceFields,
  before: readonly SpaceFields[],
) {
  const stored = logo && (await FileHelper.uploadToS3(logo, 'image', `space/${id}-${Date.now()}`));
  const isLogoLost = logo !== undefined && !stored;
  if (isLogoLost) tell('total_alert_serverError', 'warning');
  const save = async () => {
    const names = await rebase(written, before, namesOf(await loadSpaceRecord(id)));
    const body = { translations: [{ ...names, language: mainLanguage }], ...(stored && { logoUrl: stored.url }) };
    showInTabs(await SpacesAtom.patchSpaceInfo(id, body));
  };
  const isSaved = await orTell(save());
  if (isSaved && !isLogoLost) tell('classMenu_toast_saved', 'complete');
  return { isSaved, isLogoLost };
}
