import { localFile } from '../files/localFile';
import type { CaptureView } from './types';

export const captureView: CaptureView = async (view) => {
  // Large, and for few screens.
  const { captureRef } = await import('react-native-view-shot');
  const picture = await fetch(await captureRef(view, { format: 'png', result: 'data-uri' }));
  return localFile(await picture.blob(), `${Date.now()}.png`);
};
