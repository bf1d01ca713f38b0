import { recorded } from '../record';
import type { Crashes } from './types';

export const crashes: Crashes = {
  start: (user) => recorded('crashes', 'start', user),
  report: ({ message }) => recorded('crashes', 'report', message),
};
