import { initializeApp } from 'firebase/app';

import { settings } from './settings';

export const firebaseApp = initializeApp({
  apiKey: settings.FIREBASE_API_KEY,
  projectId: settings.FIREBASE_PROJECT_ID,
});
