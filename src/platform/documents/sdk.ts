import { getApp } from '@react-native-firebase/app';
import { initializeFirestore } from '@react-native-firebase/firestore';

export * from '@react-native-firebase/firestore';

/** Keeps no documents on the phone: the app asks for them at each start, and would end where there is no room for them. */
export const getFirestore = () => initializeFirestore(getApp(), { persistence: false });
