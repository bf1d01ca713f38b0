type Turned = 'portrait' | 'landscape';

export interface Orientation {
  lock(turned: Turned): void;
  /** The screen turns with the phone until the next lock. */
  unlock(): void;
  /** Returns what ends the listening. */
  onChange(listener: (turned: Turned) => void): () => void;
}
