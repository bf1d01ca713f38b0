import { recorded } from '../record';
import type { StartCrashReports } from './types';

export const startCrashReports: StartCrashReports = (user) => recorded('crashes', 'start', user);
