import { pickers } from '../../platform/pickers';
import { tell } from '../overlays/tell';
import { extensionOf } from './fileFacts';
import { onePicker } from './onePicker';
import type { PickedFile } from './PickedFile';

/** One file of any kind; nothing when the user goes back, or when it can't be read, which is said. */
export async function openNewDocumentPicker(): Promise<PickedFile | undefined> {
  const picked = await onePicker(() => pickers.pickDocument()).catch(() => tell('total_alert_serverError', 'error'));
  if (!picked) return undefined;
  return { name: picked.name, url: picked.uri, size: picked.size, content_type: extensionOf(picked.name) };
}
