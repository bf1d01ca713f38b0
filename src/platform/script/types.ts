/** The script bundle, which updates itself over the air. */
export interface Script {
  /** Asked once after each start: whether it is a restart, and nobody has opened the app just now. */
  hasRestarted(): Promise<boolean>;
  /**
   * Starts the script anew; storage and the session stay. The promise stays open, so that a button that led here is busy
   * to the end; it fails when the script goes on.
   */
  restart(): Promise<void>;
  /** The same for whoever has opened the app just now: what has led them here is still to be followed. */
  reload(): Promise<void>;
  /**
   * Fetches a newer script and starts it as soon as that takes nothing away, then looks again whenever the app comes back
   * to the front.
   */
  keepUpToDate(nothingToLose: () => Promise<void>): void;
}
