/** Nothing that is drawn first waits for the SDK. */
export const loadSdk = () => import('./firestore');
