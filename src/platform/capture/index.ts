import { File } from 'expo-file-system';
import { captureRef } from 'react-native-view-shot';

import type { CaptureView } from './types';

export const captureView: CaptureView = async (view) => {
  const file = new File(await captureRef(view, { format: 'png', result: 'tmpfile' }));
  return { uri: file.uri, name: file.name, size: file.size };
};
