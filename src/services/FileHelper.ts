import { ApiModule } from '../api';
import { currentLanguage } from '../i18n';
import { auth } from '../platform/auth';
import { files } from '../platform/files';
import type { Language } from '../wire/accounts';
import type { AttachmentDto } from '../wire/records/attachments';
import { getDefaultProfileFromIndex, getRandomProfile } from './files/defaultProfiles';
import {
  calculateFileSize,
  checkFileLimit,
  contentTypeOf,
  fetchPostImageAndDocument,
  getDecodedFileName,
  imageAttachmentValidator,
} from './files/fileFacts';
import type { PickedFile } from './files/PickedFile';
import { getCourseLanguage } from './spaces/names';
import { getDisplayName } from './text/names';

type Upload = Pick<PickedFile, 'name' | 'url' | 'size'>;
type Stored = AttachmentDto & { createdAt: string };

/** Sends a file to the service and gives where it lies there; nothing when that fails. */
async function uploadToS3(
  { name, url, size }: Upload,
  kind: 'image' | 'document',
  folder = `posts/${auth.currentUser?.uid}-${Date.now()}`,
): Promise<AttachmentDto | undefined> {
  const path = `${folder}/${name}`;
  const contentType = contentTypeOf(url, kind);
  try {
    const { data: address } = await ApiModule.File.POST_files(path, contentType);
    await files.upload(url, address, {
      'Content-Type': contentType,
      'Content-Disposition': `attachment; filename="${encodeURIComponent(name)}"`,
    });
    return { url: path, size };
  } catch {
    return undefined;
  }
}

/** Uploads what is not stored yet. */
const postAttachments = (added: readonly (Upload | Stored)[], further: readonly (Upload | Stored)[], folder?: string) =>
  Promise.all(
    [...added, ...further].map(async (file) =>
      'createdAt' in file ? { url: file.url, size: Number(file.size) } : uploadToS3(file, 'document', folder),
    ),
  );

function postChatFiles(added: readonly Upload[], contentId: number, kind: 'image' | 'document') {
  const folder = `course/${contentId}-chat/${Date.now()}`;
  return Promise.all(added.map((file) => uploadToS3(file, kind, folder)));
}

/** The language in which a space is shown to this user. */
const getCourseLanguageCode = (mainLanguage: Language, subLanguage: Language | null | undefined) =>
  getCourseLanguage({ mainLanguage, subLanguage }, currentLanguage());

export const FileHelper = {
  uploadToS3,
  postAttachments,
  postChatFiles,
  calculateFileSize,
  checkFileLimit,
  imageAttachmentValidator,
  fetchPostImageAndDocument,
  getDecodedFileName,
  getCourseLanguageCode,
  getDisplayName,
  getRandomProfile,
  getDefaultProfileFromIndex,
};
