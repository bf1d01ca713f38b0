import type { ComponentRef, RefObject } from 'react';
import type { View } from 'react-native';

import { captureView } from '../../../../platform/capture';
import { FileHelper } from '../../../../services/files/FileHelper';
import { tell } from '../../../../services/overlays/tell';

/** Stores the drawn logo of a new organisation and gives its path. Without one there is a space all the same. */
export async function storeLogo(logo: RefObject<ComponentRef<typeof View> | null>, userId: number) {
  const file = await captureView(logo).catch(() => undefined);
  const stored = file && (await FileHelper.uploadToS3({ ...file, url: file.uri }, 'image', `institute/logo/${userId}`));
  if (!stored) tell('total_alert_serverError', 'warning');
  return stored?.url ?? '';
}
