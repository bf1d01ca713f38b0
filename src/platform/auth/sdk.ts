import { getAuth } from '@react-native-firebase/auth';

export * from '@react-native-firebase/auth';
export const session = getAuth();
