/** Texts by key that outlive restarts and updates of the app. No operation fails: what can't be read isn't there. */
export interface TextStore {
  get(key: string): Promise<string | null>;
  set(key: string, text: string): Promise<void>;
  remove(key: string): Promise<void>;
}
