export interface Orientation {
  lock(turned: 'portrait' | 'landscape'): void;
  /** The screen turns with the phone until the next lock. */
  unlock(): void;
}
