/** The script bundle, which updates itself over the air. */
export interface Script {
  /** Starts the script anew; storage and the session stay. */
  restart(): Promise<void>;
  /** Fetches a newer script and starts it at once, then looks again whenever the app comes back to the front. */
  keepUpToDate(): void;
}
