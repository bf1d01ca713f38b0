import { fileBase } from '../../api/bases';

const EDGE = 600;

/** Where a stored picture lies. The names that people give their files may hold what an address reads otherwise. */
export const storedAddress = (path: string) =>
  `${fileBase()}/${path.replace(/[#?]|%(?![\da-f]{2})/gi, encodeURIComponent)}`;

/**
 * Where a picture of the service is fetched from: a stored path stands on the file base. The box it is drawn in goes
 * along, so that the file server sends no more than is shown; `ratio` is the box's width by its height.
 */
export function pictureAddress(path: string, ratio = 1) {
  const address = isWebAddress(path) ? path : storedAddress(path);
  const width = Math.floor(EDGE * Math.max(ratio, 1));
  const height = Math.floor(EDGE / Math.min(ratio, 1));
  return `${address}?d=${width}x${height}`;
}

const isWebAddress = (path: string) => /https?:\/\//.test(path);

export const isLocalAddress = (path: string) => /file:\/\/|content:\/\/|blob:|data:image\//.test(path);
