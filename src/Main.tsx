import { useEffect, type ComponentType } from 'react';

import { surroundings } from './api/surroundings';
import { SpinnerScreen } from './components/QuorvelDesign';
import { AppFrame } from './navigation/AppFrame';
import { Navigation } from './navigation/Navigation';
import { auth } from './platform/auth';
import { crashes } from './platform/crashes';
import { orientation } from './platform/orientation';
import { script } from './platform/script';
import { followTimeZone } from './platform/timeZone';
import { hearRefusal } from './services/account/belonging';
import { nothingToLose } from './services/unfinished';

export { start } from './navigation/start';
// In a browser the gallery draws with the components that come with this file.
export { startGallery } from './gallery/start';

surroundings.idToken = (isRenewed) => auth.idToken(isRenewed);
surroundings.onRefusal = (status) => void hearRefusal(status);
surroundings.report = (error) => crashes.report(error);

/** The app in its frame: the screens, as soon as it is known which, and the overlays above them. */
export function Main({ Stack }: { Stack?: ComponentType }) {
  useEffect(() => {
    orientation.lock('portrait');
    script.keepUpToDate(nothingToLose);
    followTimeZone();
  }, []);

  return (
    <AppFrame>
      {Stack ? (
        <Navigation>
          <Stack />
        </Navigation>
      ) : (
        <SpinnerScreen />
      )}
    </AppFrame>
  );
}
