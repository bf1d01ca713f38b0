import { fileBase } from '../../api/bases';

const EDGE = 600;

/** What people call their files with, but an address reads otherwise, or Android refuses in one. */
const unfit = /[#?\s"<>[\\\]^`{|}]|%(?![\da-f]{2})/gi;

/** Where a stored picture lies. */
export const storedAddress = (path: string) => `${fileBase()}/${path.replace(unfit, encodeURIComponent)}`;

/**
 * Where a picture of the service is fetched from: a stored path stands on the file base. The box it is drawn in goes
 * along, so that the file server sends no more than is shown; `ratio` is the box's width by its height.
 */
export function pictureAddress(path: string, ratio = 1) {
  // The picture of somebody else's page: with more behind its query, many a server refuses it.
  if (isWebAddress(path) && path.includes('?')) return path;
  const address = isWebAddress(path) ? path : storedAddress(path);
  const width = Math.floor(EDGE * Math.max(ratio, 1));
  const height = Math.floor(EDGE / Math.min(ratio, 1));
  return `${address}?d=${width}x${height}`;
}

const isWebAddress = (path: string) => /https?:\/\//.test(path);

export const isLocalAddress = (path: string) => /file:\/\/|content:\/\/|blob:|data:image\//.test(path);
