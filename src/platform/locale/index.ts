import { getLocales } from 'expo-localization';

/** The language that the user set for the device, such as "ko-KR". */
export const deviceLocale = () => getLocales()[0].languageTag;
