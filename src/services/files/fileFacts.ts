const imageExtensions = ['jpg', 'jpeg', 'heic', 'png', 'bmp', 'gif', 'svg'];
const sizeUnits = ['bytes', 'KB', 'MB', 'GB'];
const FILE_LIMIT = 50_000_000;

/** What follows the last point; the whole text where there is none. */
export const extensionOf = (name: string) => name.slice(name.lastIndexOf('.') + 1);

/** Not a media type for pictures: the service keeps what it is told here. */
export function contentTypeOf(url: string, kind: 'image' | 'document') {
  const extension = /\.([^./]+)$/.exec(url)?.[1];
  if (!extension) return 'application/octet-stream';
  if (extension === 'hwp') return 'application/vnd.hancom.*';
  return kind === 'document' ? `application/${extension}` : extension;
}

export function calculateFileSize(bytes: number) {
  if (bytes === 0 || bytes === 1) return `${bytes} Byte`;
  let size = bytes;
  let unit = 0;
  while (size >= 1000 && unit < sizeUnits.length - 1) {
    size /= 1000;
    unit += 1;
  }
  const shown = unit > 0 && size < 10 ? (Math.round(size * 10) / 10).toFixed(1) : Math.round(size);
  return `${shown} ${sizeUnits[unit]}`;
}

/** Whether a file is too large for a space without the larger quota, for which the flag is exactly false. */
export const checkFileLimit = (files: readonly { size: number }[], hasLargerQuota?: boolean) =>
  hasLargerQuota === false && files.some(({ size }) => size > FILE_LIMIT);

export const imageAttachmentValidator = (address: string) =>
  imageExtensions.includes(extensionOf(address.split('/').at(-1) ?? '').toLowerCase());

/** Where there are none, the service may leave them out. */
type IfAny<Attachment> = readonly Attachment[] | null | undefined;

export const picturesAmong = <Attachment extends { url: string }>(attachments: IfAny<Attachment>) =>
  (attachments ?? []).filter(({ url }) => imageAttachmentValidator(url));

/** The attachments that are no pictures. */
export const documentsAmong = <Attachment extends { url: string }>(attachments: IfAny<Attachment>) =>
  (attachments ?? []).filter(({ url }) => !imageAttachmentValidator(url));

/** A name may hold marks that turn the direction of reading, and so show an "apk" as a "pdf". */
export const withoutTurns = (name: string) => name.replace(/[\u061c\u200e\u200f\u202a-\u202e\u2066-\u2069]/g, '');

export function getDecodedFileName(name: string) {
  try {
    return withoutTurns(decodeURIComponent(name));
  } catch {
    // With a lone "%" in it, it was never encoded.
    return withoutTurns(name);
  }
}

/** The name under which people know a stored file. */
export const storedFileName = (path: string) => getDecodedFileName(path.slice(path.lastIndexOf('/') + 1));
