export interface Links {
  /** The address that opened the app; a restart does not forget it. */
  launchLink(): Promise<string | null>;
  /** Addresses that arrive while the app runs; returns what ends the listening. */
  onLink(listener: (url: string) => void): () => void;
  /** Hands an address to whatever the system opens it with: the browser, a store, or this app for its own scheme. */
  open(url: string): Promise<void>;
  /** Opens a web page on top of the app; fails where no browser can do that. */
  openInApp(url: string): Promise<void>;
  /** Closes that page; it would hide what opens below it. */
  closePage(): void;
  /** The app's page of the system settings, where permissions are given. */
  openSettings(): Promise<void>;
}
