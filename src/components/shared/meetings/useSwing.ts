import { useIsFocused } from '@react-navigation/native';

import { useDrift, type Place } from '../../core/useDrift';

/** To and fro, while the screen is the one that people see. */
export function useSwing(from: Place, to: Place, duration: number) {
  const drift = useDrift(from, to, duration);
  return useIsFocused() && { ...drift, animationDirection: 'alternate' as const };
}
