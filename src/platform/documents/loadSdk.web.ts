const HEAD_START_MS = 2000;
let headStart: Promise<void> | undefined;

/** For browsers the SDK is large, and would hold up the first screen while it starts. */
export async function loadSdk() {
  headStart ??= new Promise((resolve) => setTimeout(resolve, HEAD_START_MS));
  await headStart;
  return import('./firestore');
}
