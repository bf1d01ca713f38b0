import { ApiModule } from '../../../api';
import { auth } from '../../../platform/auth';
import { FileHelper } from '../../../services/files/FileHelper';
import { memberProfileIn } from '../../../services/institutes/instituteProfiles';
import { orTell, tell } from '../../../services/overlays/tell';
import { StateAtoms, store } from '../../../state';
import type { NewPicture } from './ProfilePicture';

const { UserAtom } = StateAtoms;

/** The new picture as the service keeps it; nothing when a photo could not be uploaded. */
async function storePicture(picture: NewPicture) {
  if (typeof picture === 'number') return String(picture);
  const folder = `user/${auth.currentUser?.uid}-${Date.now()}`;
  return (await FileHelper.uploadToS3(picture, 'image', folder))?.url;
}

interface Edited {
  displayName: string;
  message: string;
  picture: NewPicture | undefined;
}

/** Saves the profile, and tells what could not be saved. True when all of it was. */
export async function saveProfile(profileId: number, { picture, ...texts }: Edited): Promise<boolean> {
  const pictureUrl = picture === undefined ? undefined : await storePicture(picture);
  const body = { ...texts, ...(pictureUrl && { pictureUrl }) };
  if (!(await orTell(ApiModule.Institute.PATCH_institute_profile(profileId, body)))) return false;
  store.set(UserAtom.instituteProfile, (all) => {
    const profile = memberProfileIn(all);
    // By now another organisation may be open, in which they have another profile.
    return all && profile?.id === profileId ? { ...all, currentProfile: { ...profile, ...body } } : all;
  });
  const isWhole = picture === undefined || pictureUrl !== undefined;
  if (!isWhole) tell('total_alert_serverError', 'warning');
  return isWhole;
}
