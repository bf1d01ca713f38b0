import { isAvailableAsync, requestReview } from 'expo-store-review';

/** The store's question inside the app how people like it. The system decides whether it shows. */
export async function askForReview() {
  if (await isAvailableAsync()) await requestReview();
}
