import type { LocalFile } from './types';

/** A browser's address of a file says nothing of its kind, so the name follows it. */
export const localFile = (content: Blob, name: string): LocalFile => ({
  uri: `${URL.createObjectURL(content)}#${encodeURIComponent(name)}`,
  name,
  size: content.size,
});
