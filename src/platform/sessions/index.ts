import UXCam from 'react-native-ux-cam';

import { settings } from '../settings';
import type { Sessions } from './types';

/** Without its recorder the app goes on. */
function attempt(work: () => void) {
  try {
    work();
  } catch (error) {
    console.warn(error);
  }
}

const configuration = {
  userAppKey: settings.UXCAM_KEY,
  enableAutomaticScreenNameTagging: false,
  enableAdvancedGestureRecognition: false,
  // Missing in the library's types, but Android reads it.
  enableImprovedScreenCapture: true,
};

export const sessions: Sessions = {
  start: () =>
    attempt(() => {
      UXCam.optIntoSchematicRecordings();
      UXCam.occludeAllTextFields(true);
      UXCam.startWithConfiguration(configuration);
    }),
  hidden: {
    ref(view) {
      attempt(() => UXCam.occludeSensitiveView(view));
      return () => attempt(() => UXCam.unOccludeSensitiveView(view));
    },
    collapsable: false,
  },
};
