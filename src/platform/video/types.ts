import type { Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface VideoHandle {
  seek(seconds: number): void;
}

/** Times in seconds. A new address, such as another quality, goes on where the old one was. */
export interface VideoProps {
  uri: string;
  /** Where it begins. */
  startAt?: number;
  isPaused: boolean;
  rate?: number;
  style?: StyleProp<ViewStyle>;
  ref?: Ref<VideoHandle>;
  onLoad?: (duration: number) => void;
  onSeek?: (position: number) => void;
  /** The last report of a video that has ended says its duration. */
  onProgress?: (position: number, buffered: number) => void;
  /** There is nothing more to see yet, or again; what has broken off is tried again until it goes on. */
  onWaiting?: (isWaiting: boolean) => void;
  /** The system has stopped it: a phone for a call, and a browser where nobody has tapped before there was sound. */
  onStopped?: () => void;
}
