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

/** "blocked": the user refused for good, and only the system settings can change it. */
type PhotoPermission = 'granted' | 'denied' | 'blocked';

/** The system's own pickers; a cancelled one gives nothing. */
export interface Pickers {
  photoPermission(): Promise<PhotoPermission>;
  requestPhotoPermission(): Promise<void>;
  pickPhoto(): Promise<PickedPhoto | undefined>;
  pickPhotos(): Promise<PickedPhoto[]>;
  pickDocument(): Promise<LocalFile | undefined>;
}
