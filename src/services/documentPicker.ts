import { pickers } from '../platform/pickers';
import { extensionOf } from './files/fileFacts';
import type { PickedFile } from './files/PickedFile';

/** One file of any kind; nothing when the user goes back. */
export async function openNewDocumentPicker(): Promise<PickedFile | undefined> {
  const picked = await pickers.pickDocument().catch(() => undefined);
  return picked && { name: picked.name, url: picked.uri, size: picked.size, content_type: extensionOf(picked.name) };
}

export async function openDocumentPicker(receive: (file: PickedFile) => void) {
  const file = await openNewDocumentPicker();
  if (file) receive(file);
}
