import type { Bitmap } from './types';

const files = require.context('../assets/images', true, /^(?!.*@3x).*\.(png|gif|jpg)$/);

// Some names are written in capitals, their files in small letters.
const paths = new Map(
  files.keys().map((path) => [path.slice(path.lastIndexOf('/') + 1, path.lastIndexOf('.')).toLowerCase(), path]),
);

export const bitmapNames = [...paths.keys()];

export const isBitmap = (name: string) => paths.has(name.toLowerCase());

export function bitmap(name: string): Bitmap {
  const path = paths.get(name.toLowerCase());
  if (path === undefined) throw new Error(`No picture file is named ${name}`);
  return files(path);
}
