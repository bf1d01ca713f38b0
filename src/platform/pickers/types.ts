import type { LocalFile } from '../files/types';

export interface PickedPhoto {
  width: number;
  height: number;
  /**
   * The photo as a new file: a JPEG whatever it was, but a PNG stays one, as it may be transparent. A cheap phone has the
   * memory to convert one at a time.
   */
  convert(): Promise<LocalFile>;
}

/** The system's own pickers; a cancelled one gives nothing. They need no permission: the app gets what is picked. */
export interface Pickers {
  pickPhoto(): Promise<PickedPhoto | undefined>;
  pickPhotos(): Promise<PickedPhoto[]>;
  pickDocument(): Promise<LocalFile | undefined>;
}
