import { useEventListener } from 'expo';
import { useVideoPlayer, type VideoPlayer, VideoView } from 'expo-video';
import { useEffect, useImperativeHandle, useRef, useState } from 'react';

import type { VideoProps } from './types';

export type { VideoHandle } from './types';

function applyTo(player: VideoPlayer, isPaused: boolean, rate: number) {
  player.playbackRate = rate;
  if (isPaused) player.pause();
  else player.play();
}

function jumpTo(player: VideoPlayer, seconds: number) {
  player.currentTime = seconds;
}

export function Video({ uri, isPaused, rate = 1, style, ref, onLoad, onSeek, onProgress, onError }: VideoProps) {
  const [firstUri] = useState(uri);
  const player = useVideoPlayer(firstUri, (created) => {
    created.timeUpdateEventInterval = 0.5;
  });
  /** The position to go back to once the present source can be played; undefined when that has happened. */
  const source = useRef<{ uri: string; resumeAt: number | undefined }>({ uri, resumeAt: 0 });

  useEffect(() => applyTo(player, isPaused, rate), [player, isPaused, rate]);

  useEffect(() => {
    if (source.current.uri === uri) return;
    source.current = { uri, resumeAt: player.currentTime };
    player.replaceAsync(uri).catch(() => onError?.());
  }, [player, uri, onError]);

  useEventListener(player, 'statusChange', ({ status }) => {
    if (status === 'error') onError?.();
    const { resumeAt } = source.current;
    if (status !== 'readyToPlay' || resumeAt === undefined) return;
    source.current.resumeAt = undefined;
    if (resumeAt > 0) jumpTo(player, resumeAt);
    applyTo(player, isPaused, rate);
    onLoad?.(player.duration);
  });
  useEventListener(player, 'timeUpdate', ({ currentTime, bufferedPosition }) => {
    if (source.current.resumeAt === undefined) onProgress?.(currentTime, bufferedPosition);
  });
  useEventListener(player, 'playToEnd', () => onProgress?.(player.duration, player.duration));

  useImperativeHandle(
    ref,
    () => ({
      seek(seconds) {
        jumpTo(player, seconds);
        onSeek?.(seconds);
      },
    }),
    [player, onSeek],
  );
  return <VideoView player={player} nativeControls={false} contentFit="contain" style={style} />;
}
