import { useEffect, useEffectEvent, useImperativeHandle, useRef } from 'react';
import { View } from 'react-native';

import type { VideoProps } from './types';

export type { VideoHandle } from './types';

const bufferedUntil = ({ buffered }: HTMLVideoElement) => (buffered.length > 0 ? buffered.end(buffered.length - 1) : 0);

const RETRY_MS = 2000;

export function Video({ uri, startAt = 0, isPaused, rate = 1, style, ref, ...events }: VideoProps) {
  const { onLoad, onSeek, onProgress, onWaiting, onStopped } = events;
  const element = useRef<HTMLVideoElement>(null);
  /** A new source starts at 0 and says so at once, so the last real position is kept aside. */
  const position = useRef(startAt);

  const applyPause = (video: HTMLVideoElement) => {
    if (isPaused) return video.pause();
    video.play().catch((error: unknown) => {
      // Otherwise it was given up for a new source or a pause.
      if (error instanceof DOMException && error.name === 'NotAllowedError') onStopped?.();
    });
  };
  const follow = useEffectEvent(() => element.current && applyPause(element.current));
  useEffect(() => void follow(), [isPaused]);
  useEffect(() => {
    // The default is what a new source starts with.
    if (element.current) element.current.playbackRate = element.current.defaultPlaybackRate = rate;
  }, [rate]);

  useImperativeHandle(ref, () => ({
    seek(seconds) {
      position.current = seconds;
      if (element.current) element.current.currentTime = seconds;
    },
  }));
  return (
    <View style={style}>
      <video
        ref={element}
        src={uri}
        playsInline
        style={{ width: '100%', height: '100%', objectFit: 'contain' }}
        onLoadedMetadata={({ currentTarget: video }) => {
          if (position.current > 0) video.currentTime = position.current;
          applyPause(video);
          onLoad?.(video.duration);
        }}
        onTimeUpdate={({ currentTarget: video }) => {
          if (video.currentTime === 0) return;
          position.current = video.currentTime;
          onProgress?.(video.currentTime, bufferedUntil(video));
        }}
        onSeeked={({ currentTarget: video }) => onSeek?.(video.currentTime)}
        onEnded={({ currentTarget: video }) => onProgress?.(video.duration, video.duration)}
        onWaiting={() => onWaiting?.(true)}
        onCanPlay={() => onWaiting?.(false)}
        onError={({ currentTarget: video }) => {
          onWaiting?.(true);
          setTimeout(() => video.isConnected && video.load(), RETRY_MS);
        }}
      />
    </View>
  );
}
