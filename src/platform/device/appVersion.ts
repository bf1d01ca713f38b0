import Constants from 'expo-constants';

/** In a file of its own, as the library behind it takes a while to run. */
export const appVersion = () => Constants.expoConfig?.version ?? '';
