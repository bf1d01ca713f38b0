import { getFirestore } from '@react-native-firebase/firestore';

export { doc, getDoc, onSnapshot } from '@react-native-firebase/firestore';
export const firestore = getFirestore();
