import '../firebaseApp';

export * from 'firebase/firestore';
