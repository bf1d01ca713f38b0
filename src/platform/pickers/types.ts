import type { LocalFile } from '../files/types';

export interface PickedPhoto {
  uri: string;
  name: string | undefined;
  type: 'image/jpeg';
  size: number;
  width: number;
  height: number;
}

/** "blocked": the user refused for good, and only the system settings can change it. */
export type PhotoPermission = 'granted' | 'denied' | 'blocked';

/** The system's own pickers. Photos come as JPEG, whatever they were; a cancelled picker gives nothing. */
export interface Pickers {
  photoPermission(): Promise<PhotoPermission>;
  requestPhotoPermission(): Promise<void>;
  pickPhoto(): Promise<PickedPhoto | undefined>;
  pickPhotos(): Promise<PickedPhoto[]>;
  takePhoto(): Promise<PickedPhoto | undefined>;
  pickDocument(): Promise<LocalFile | undefined>;
}
