import { useEffect, useImperativeHandle, useRef } from 'react';
import { View } from 'react-native';

import { mayFail } from '../mayFail';
import type { VideoProps } from './types';

export type { VideoHandle } from './types';

const bufferedUntil = ({ buffered }: HTMLVideoElement) => (buffered.length > 0 ? buffered.end(buffered.length - 1) : 0);

function applyPause(video: HTMLVideoElement, isPaused: boolean) {
  if (isPaused) video.pause();
  // Refused with sound before the first tap, and given up when a new source comes in between.
  else void mayFail(video.play());
}

export function Video({ uri, isPaused, rate = 1, style, ref, onLoad, onSeek, onProgress, onError }: VideoProps) {
  const element = useRef<HTMLVideoElement>(null);
  /** A new source starts at 0 and says so at once, so the last real position is kept aside. */
  const position = useRef(0);

  useEffect(() => {
    if (element.current) applyPause(element.current, isPaused);
  }, [isPaused]);
  useEffect(() => {
    // The default is what a new source starts with.
    if (element.current) element.current.playbackRate = element.current.defaultPlaybackRate = rate;
  }, [rate]);

  useImperativeHandle(ref, () => ({
    seek(seconds) {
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
          applyPause(video, isPaused);
          onLoad?.(video.duration);
        }}
        onTimeUpdate={({ currentTarget: video }) => {
          if (video.currentTime === 0) return;
          position.current = video.currentTime;
          onProgress?.(video.currentTime, bufferedUntil(video));
        }}
        onSeeked={({ currentTarget: video }) => onSeek?.(video.currentTime)}
        onEnded={({ currentTarget: video }) => onProgress?.(video.duration, video.duration)}
        onError={onError}
      />
    </View>
  );
}
