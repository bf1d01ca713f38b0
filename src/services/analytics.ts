import { createAnalytics, type Analytics, type AnalyticsProperties } from '../platform/analytics';
import { device } from '../platform/device';
import { settings } from '../platform/settings';
import { StateAtoms, store } from '../state';

const app = createAnalytics('app', settings.AMPLITUDE_KEY);
const all = createAnalytics('all', settings.AMPLITUDE_KEY_ALL);

/** Analytics never gets in the way: a failure of one instance touches neither the other nor the caller. */
function onBoth(tell: (instance: Analytics) => void) {
  for (const instance of [app, all]) {
    try {
      tell(instance);
    } catch {
      continue;
    }
  }
}

const setUserProperties = (properties: AnalyticsProperties) =>
  onBoth((instance) => instance.setUserProperties(properties));

const userId = () => store.get(StateAtoms.UserAtom.state)?.id;

function currentUserProperties(): AnalyticsProperties {
  const institute = store.get(StateAtoms.InstitutesAtom.selectedInstituteAtom)?.selectedInstitute;
  const space = store.get(StateAtoms.SpacesAtom.selectedSpace);
  return {
    InstituteAuthority: institute?.roleType || null,
    InstitutePlan: institute?.plan || null,
    InstituteId: institute?.id || null,
    InstituteName: institute?.name || null,
    InstituteType: institute?.type || null,
    CourseId: space?.id || null,
    CourseName: space?.name || null,
    CoursePlan: space?.plan || null,
    CoursePermission: space && (space.isAdmin ? 'classAdmin' : 'classParticipant'),
  };
}

export const analytics = {
  amplitudeInitialize: () => onBoth((instance) => instance.start()),

  sendDefaultUserProperties: () =>
    setUserProperties({ api_key: settings.AMPLITUDE_KEY, user_id: userId(), device_id: app.deviceId }),

  /** The organisation and the space that are chosen now. */
  sendCurrentUserProperties: () => setUserProperties(currentUserProperties()),

  /** An event's name is made of the event and, where there is one, a word. */
  sendEvent({ event, word = '' }: { event: string; word?: string }, properties: AnalyticsProperties = {}) {
    const said = { platform: 'app', productVersion: device.appVersion, userId: userId(), ...properties };
    onBoth((instance) => instance.send(event + word, said));
  },
};

export const useAmplitude = () => analytics;
