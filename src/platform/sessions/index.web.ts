import { recorded } from '../record';
import { settings } from '../settings';
import type { StartSessionRecording } from './types';

export const startSessionRecording: StartSessionRecording = () => recorded('sessions', 'start', settings.UXCAM_KEY);
