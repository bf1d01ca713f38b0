/** What the pickers deliver and an upload takes. */
export interface PickedFile {
  name: string;
  /** Where the file lies on the device. */
  url: string;
  size: number;
  /** A photo's media type, a document's extension. */
  content_type: string;
  path?: string;
}
