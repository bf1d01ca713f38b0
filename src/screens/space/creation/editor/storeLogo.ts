import type { ComponentRef, RefObject } from 'react';
import type { View } from 'react-native';

import { captureView } from '../../../../platform/capture';
import { FileHelper } from '../../../../services/files/FileHelper';
import { tell } from '../../../../services/overlays/tell';

/**
 * Takes a picture of the drawn logo of a new organisation at once: whoever goes back takes the drawing along. What comes back
 * stores it and gives its path. Without one there is a space all the same.
 */
export function takeLogo(logo: RefObject<ComponentRef<typeof View> | null>, userId: number) {
  const picture = captureView(logo).catch(() => undefined);
  return async () => {
    const file = await picture;
    const stored =
      file && (await FileHelper.uploadToS3({ ...file, url: file.uri }, 'image', `institute/logo/${userId}`));
    if (!stored) tell('total_alert_serverError', 'warning');
    return stored?.url ?? '';
  };
}
