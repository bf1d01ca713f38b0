import { getFirestore } from '@react-native-firebase/firestore';

export { doc, getDoc, onSnapshot, Timestamp } from '@react-native-firebase/firestore';
export const firestore = getFirestore();
