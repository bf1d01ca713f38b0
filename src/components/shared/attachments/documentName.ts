import { extensionOf, storedFileName, withoutTurns } from '../../../services/files/fileFacts';

/** What a document is called: its own name, or that of its file without what stands between first and last point. */
export function documentName({ url, name }: { url: string; name?: string }) {
  if (name) return withoutTurns(name);
  const file = storedFileName(url);
  return file.includes('.') ? `${file.slice(0, file.indexOf('.'))}.${extensionOf(file)}` : file;
}
