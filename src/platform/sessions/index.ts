import UXCam from 'react-native-ux-cam';

import { settings } from '../settings';
import type { StartSessionRecording } from './types';

export const startSessionRecording: StartSessionRecording = () => {
  UXCam.optIntoSchematicRecordings();
  UXCam.startWithConfiguration({
    userAppKey: settings.UXCAM_KEY,
    enableAutomaticScreenNameTagging: false,
    enableAdvancedGestureRecognition: false,
  });
};
