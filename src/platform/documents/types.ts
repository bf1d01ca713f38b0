/**
 * Documents of the service that change while the app runs, by paths such as "configs/shutdown". A document is typed by
 * who reads it and may lack every field; its points in time are dates.
 */
export interface Documents {
  /** Waits for a connection, if need be as long as the app runs. */
  read<T extends object>(path: string): Promise<Partial<T> | undefined>;
  /** Tells the present state, then every change, for as long as the app runs. */
  watch<T extends object>(path: string, onChange: (document: Partial<T> | undefined) => void): void;
}
