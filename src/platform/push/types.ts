export type PushData = Record<string, string>;

export interface Push {
  permission(): Promise<'granted' | 'denied' | 'undecided'>;
  requestPermission(): Promise<void>;
  /** The address by which the push service reaches this device. */
  token(): Promise<string>;
  /** Nothing that is sent to the token arrives any more; the next one is another. */
  deleteToken(): Promise<void>;
  /** The data of the notification whose tap started the app. */
  launchNotification(): Promise<PushData | null>;
  /** Notifications that are tapped while the app runs; returns what ends the listening. */
  onOpened(listener: (data: PushData) => void): () => void;
}
