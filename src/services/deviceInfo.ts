import { device } from '../platform/device';
import { deviceLocale } from '../platform/locale';
import { settings } from '../platform/settings';
import { describeDevice } from './deviceFacts';

export { isKorean } from './deviceFacts';

export const deviceInfo = describeDevice(device, deviceLocale(), settings.FIREBASE_URL_V3);
