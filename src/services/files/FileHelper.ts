import { ApiModule } from '../../api';
import { NoAnswer, refusalOf } from '../../api/failures';
import { auth } from '../../platform/auth';
import { files } from '../../platform/files';
import type { AttachmentDto } from '../../wire/records/attachments';
import { createLimit } from './createLimit';
import { contentTypeOf, imageAttachmentValidator } from './fileFacts';
import type { PickedFile } from './PickedFile';

type Upload = Pick<PickedFile, 'name' | 'url' | 'size'>;

/** More at once would only make each of them slower, and a phone's memory holds them all. */
const inTurn = createLimit(3);

let lastMoment = 0;
/** The time in milliseconds, never the same twice: it keeps files of one name apart that are sent together. */
const moment = () => (lastMoment = Math.max(Date.now(), lastMoment + 1));

async function store({ name, url }: Upload, kind: 'image' | 'document', path: string) {
  const contentType = contentTypeOf(url, kind);
  const { data: address } = await ApiModule.File.POST_files(path, contentType);
  return files.upload(url, address, {
    'Content-Type': contentType,
    'Content-Disposition': `attachment; filename="${encodeURIComponent(name)}"`,
  });
}

/** Sends a file to the service and gives where it lies there; nothing when that fails. A lost connection gets a second try. */
async function uploadToS3(
  file: Upload,
  kind: 'image' | 'document',
  folder = `posts/${auth.currentUser?.uid}-${moment()}`,
): Promise<AttachmentDto | undefined> {
  const path = `${folder}/${file.name}`;
  const isStored = await inTurn(() =>
    store(file, kind, path)
      .catch((error: unknown) => refusalOf(error) === undefined && store(file, kind, path))
      .catch(() => false),
  );
  return isStored ? { url: path, size: file.size } : undefined;
}

/** Where picked files lie already: who sends again after a failure waits only for what was missing. */
const storedBefore = new WeakMap<PickedFile, AttachmentDto>();

async function storePicked(file: PickedFile, home?: string): Promise<AttachmentDto> {
  const kind = imageAttachmentValidator(file.url) ? 'image' : 'document';
  const stored = storedBefore.get(file) ?? (await uploadToS3(file, kind, home && `${home}/${moment()}`));
  if (!stored) throw new NoAnswer(`${file.name} could not be stored`);
  storedBefore.set(file, stored);
  return stored;
}

/**
 * Uploads what is not stored yet, below `home` or among the files of posts. Rejects when one of the files can't be stored,
 * so that nothing is sent half. What was stored before may have come with more than the service takes back.
 */
const uploadAttachments = (attachments: readonly (PickedFile | AttachmentDto)[], home?: string) =>
  Promise.all(
    attachments.map(async (file) =>
      'content_type' in file ? storePicked(file, home) : { url: file.url, size: file.size },
    ),
  );

export const FileHelper = { uploadToS3, uploadAttachments };
