import type { DatePickerProps } from './types';

/** The earliest moment that may be chosen, on the day that a time is chosen for. */
export function earliest({ mode, value, minimum }: Pick<DatePickerProps, 'mode' | 'value' | 'minimum'>) {
  if (!minimum || mode === 'date') return minimum;
  const moved = new Date(value);
  moved.setHours(minimum.getHours(), minimum.getMinutes(), 0, 0);
  return moved;
}
