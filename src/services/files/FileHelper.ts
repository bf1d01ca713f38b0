import { ApiModule } from '../../api';
import { NoAnswer, refusalOf } from '../../api/failures';
import { auth } from '../../platform/auth';
import { files } from '../../platform/files';
import type { AttachmentDto } from '../../wire/records/attachments';
import { Crypto } from '../Crypto';
import { gapOver } from '../loading/sendOnce';
import { createLimit } from './createLimit';
import { contentTypeOf, extensionOf, imageAttachmentValidator } from './fileFacts';
import type { PickedFile } from './PickedFile';

type Upload = Pick<PickedFile, 'name' | 'url' | 'size'>;

/** Three uploads at once: more would only be slower, and need more memory. */
const inTurn = createLimit(3);

let lastMoment = 0;
/** The time in milliseconds, but never the same twice, so that files of the same name get different folders. */
const moment = () => (lastMoment = Math.max(Date.now(), lastMoment + 1));

async function store({ name, url }: Upload, kind: 'image' | 'document', path: string) {
  const contentType = contentTypeOf(url, kind);
  const { data: address } = await ApiModule.File.POST_files(path, contentType);
  return files.upload(url, address, {
    'Content-Type': contentType,
    'Content-Disposition': `attachment; filename="${encodeURIComponent(name)}"`,
  });
}

/** A file's address contains the id of its sender; for an anonymous one, random letters that look like it. */
const folderOf = (isAnonymous: boolean) => {
  const uid = String(auth.currentUser?.uid);
  return `posts/${isAnonymous ? String.fromCharCode(...Crypto.makeRandomBuffer(uid.length)) : uid}-${moment()}`;
};

/** Sends a file to the service and gives where it lies there; nothing when that fails. A lost connection gets a second try. */
async function uploadToS3(
  file: Upload,
  kind: 'image' | 'document',
  folder = folderOf(false),
): Promise<AttachmentDto | undefined> {
  const path = `${folder}/${file.name}`;
  const isStored = await inTurn(() =>
    store(file, kind, path)
      .catch(async (error: unknown) => {
        if (refusalOf(error)) return false;
        await gapOver();
        return store(file, kind, path);
      })
      .catch(() => false),
  );
  return isStored ? { url: path, size: file.size } : undefined;
}

export interface Uploading {
  /** The folder below which the files go; else they go among those of posts. */
  home?: string;
  /** Neither addresses nor names may tell who has sent them. */
  isAnonymous?: boolean;
}

/** Files that are uploaded already, so that another try after a failure uploads only the others. */
const storedBefore = {
  named: new WeakMap<PickedFile, AttachmentDto>(),
  unnamed: new WeakMap<PickedFile, AttachmentDto>(),
};

async function storePicked(file: PickedFile, { home, isAnonymous = false }: Uploading): Promise<AttachmentDto> {
  const before = storedBefore[isAnonymous ? 'unnamed' : 'named'];
  const kind = imageAttachmentValidator(file.url) ? 'image' : 'document';
  // A photo's own name may tell who has taken it.
  const name = isAnonymous && kind === 'image' ? `photo.${extensionOf(file.name)}` : file.name;
  const folder = home ? `${home}/${moment()}` : folderOf(isAnonymous);
  const stored = before.get(file) ?? (await uploadToS3({ ...file, name }, kind, folder));
  if (!stored) throw new NoAnswer(`${file.name} could not be stored`);
  before.set(file, stored);
  return stored;
}

/**
 * Uploads what is not stored yet. Rejects when one of the files can't be stored, so that nothing is sent half. What was
 * stored before may have come with more than the service takes back.
 */
const uploadAttachments = (attachments: readonly (PickedFile | AttachmentDto)[], uploading: Uploading = {}) =>
  Promise.all(
    attachments.map(async (file) =>
      'content_type' in file ? storePicked(file, uploading) : { url: file.url, size: file.size },
    ),
  );

/** Whether all of them are stored. What was refused for one that isn't has never gone out itself. */
const areStored = (attachments: readonly (PickedFile | AttachmentDto)[]) =>
  attachments.every(
    (file) => !('content_type' in file) || storedBefore.named.has(file) || storedBefore.unnamed.has(file),
  );

export const FileHelper = { uploadToS3, uploadAttachments, areStored };
