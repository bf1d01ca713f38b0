import { ApiModule } from '../../../api';
import { auth } from '../../../platform/auth';
import { FileHelper } from '../../../services/files/FileHelper';
import { memberProfileIn } from '../../../services/institutes/instituteProfiles';
import { orTell, tell } from '../../../services/overlays/tell';
import { rebase } from '../../../services/writing/rebase';
import { amend, StateAtoms, store } from '../../../state';
import type { InstituteMemberProfile } from '../../../wire/records/instituteMembers';
import type { NewPicture } from './ProfilePicture';

/** The new picture as the service keeps it; nothing when a photo could not be uploaded. */
async function storePicture(picture: NewPicture) {
  if (typeof picture === 'number') return String(picture);
  const folder = `user/${auth.currentUser?.uid}-${Date.now()}`;
  return (await FileHelper.uploadToS3(picture, 'image', folder))?.url;
}

export const textsOf = ({ displayName, message }: InstituteMemberProfile) => ({ displayName, message: message ?? '' });

type Texts = ReturnType<typeof textsOf>;

export interface ProfileFields extends Texts {
  /** A new one, where one was chosen. */
  picture?: NewPicture;
}

async function send(
  { id: profileId }: InstituteMemberProfile,
  written: Texts,
  before: readonly Texts[],
  pictureUrl?: string,
) {
  const alias = store.get(StateAtoms.InstitutesAtom.selectedInstituteAtom)?.selectedInstitute.alias ?? '';
  const { data: profiles } = await ApiModule.Institute.GET_institutes_profile(alias);
  const latest = profiles.find(({ id }) => id === profileId);
  const texts = await rebase(written, before, latest ? textsOf(latest) : written);
  const body = { ...texts, ...(pictureUrl && { pictureUrl }) };
  await ApiModule.Institute.PATCH_institute_profile(profileId, body);
  amend(StateAtoms.UserAtom.instituteProfile, (all) => {
    const profile = memberProfileIn(all);
    // By now another organisation may be open, in which they have another profile.
    return profile?.id === profileId ? { ...all, currentProfile: { ...profile, ...body } } : all;
  });
}

/** Saves the profile, and says what has come of it. True when all of it was saved. */
export async function saveProfile(
  profile: InstituteMemberProfile,
  { picture, ...texts }: ProfileFields,
  before: readonly ProfileFields[],
): Promise<boolean> {
  const pictureUrl = picture === undefined ? undefined : await storePicture(picture);
  if (!(await orTell(send(profile, texts, before, pictureUrl)))) return false;
  const isWhole = picture === undefined || pictureUrl !== undefined;
  if (isWhole) tell('toast_message_complete_edit_profile', 'complete');
  else tell('total_alert_serverError', 'warning');
  return isWhole;
}
