import { AppState } from 'react-native';

/**
 * Somebody has travelled. Hermes goes on in the time zone in which it has begun, until it meets a date that lies far from all that
 * it knows. It remembers 32 stretches of time, so that these years leave nothing of the old zone.
 */
export function followTimeZone() {
  AppState.addEventListener('change', (state) => {
    if (state === 'active') for (let year = 1971; year < 2037; year++) new Date(year, 0).getTimezoneOffset();
  });
}
