export interface LocalFile {
  uri: string;
  name: string;
  size: number;
}

/** Bytes so far, and in all: 0 when the server does not say. */
export type OnProgress = (done: number, total: number) => void;

export interface Files {
  /** Asks for the storage that older Android versions share between apps; newer ones and iOS have none. */
  askForStorage(): Promise<void>;
  /** Sends a local file by PUT; false when it is refused. Rejects when no answer comes. */
  upload(uri: string, address: string, headers: Record<string, string>): Promise<boolean>;
  /**
   * Fetches a file into a folder among the app's documents, and gives its local address. Files of the same name need folders of
   * their own: a viewer may take what lies at a known address for the document that it has shown before.
   */
  download(address: string, folder: string, name: string, onProgress?: OnProgress): Promise<string>;
  /** Shows a local file with whatever the system has for it; false when there is nothing. */
  open(uri: string): Promise<boolean>;
  /** Asks for what `savePhoto` needs, unless that was answered before; false when it is refused. */
  askToSavePhotos(): Promise<boolean>;
  /** Fetches a picture into the photo library. */
  savePhoto(address: string, name: string): Promise<void>;
}
