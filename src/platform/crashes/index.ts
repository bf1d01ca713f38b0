import Bugsnag from '@bugsnag/react-native';

import type { StartCrashReports } from './types';

export const startCrashReports: StartCrashReports = (user) => void Bugsnag.start({ user });
