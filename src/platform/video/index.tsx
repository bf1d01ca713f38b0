import { useEventListener } from 'expo';
import { useVideoPlayer, type VideoPlayer, VideoView } from 'expo-video';
import { useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react';

import { mayFail } from '../mayFail';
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

const RETRY_MS = 2000;
/** A player that loads or jumps stands as well, but not for so long. */
const STOPPED_MS = 500;

export function Video({ uri, startAt = 0, isPaused, rate = 1, style, ref, ...events }: VideoProps) {
  const { onLoad, onSeek, onProgress, onWaiting, onStopped } = events;
  const [firstUri] = useState(uri);
  const player = useVideoPlayer(firstUri, (created) => {
    created.timeUpdateEventInterval = 0.5;
    // Otherwise voices on Android get higher with the speed.
    created.preservesPitch = true;
  });
  /** The position to go back to once the present source can be played; undefined when that has happened. */
  const source = useRef<{ uri: string; resumeAt: number | undefined }>({ uri, resumeAt: startAt });

  useEffect(() => applyTo(player, isPaused, rate), [player, isPaused, rate]);

  const position = useRef(startAt);
  /** There is nothing more to wait for; Android then calls the video idle, and iOS says that it loads. */
  const hasEnded = useRef(false);
  const retry = useRef<ReturnType<typeof setTimeout>>(undefined);
  /** What fails is told by the player's status as well. */
  const fetch = (address: string) => {
    source.current = { uri: address, resumeAt: position.current };
    hasEnded.current = false;
    void mayFail(player.replaceAsync(address));
  };
  const change = useEffectEvent(fetch);
  useEffect(() => {
    if (source.current.uri !== uri) change(uri);
  }, [uri]);
  useEffect(() => () => clearTimeout(retry.current), []);

  useEventListener(player, 'statusChange', ({ status }) => {
    onWaiting?.(status !== 'readyToPlay' && !hasEnded.current);
    if (status === 'error') {
      clearTimeout(retry.current);
      retry.current = setTimeout(() => fetch(source.current.uri), RETRY_MS);
    }
    const { resumeAt } = source.current;
    if (status !== 'readyToPlay' || resumeAt === undefined) return;
    source.current.resumeAt = undefined;
    if (resumeAt > 0) jumpTo(player, resumeAt);
    applyTo(player, isPaused, rate);
    onLoad?.(player.duration);
  });
  useEventListener(player, 'timeUpdate', ({ currentTime, bufferedPosition }) => {
    if (source.current.resumeAt !== undefined) return;
    position.current = currentTime;
    onProgress?.(currentTime, bufferedPosition);
  });
  useEventListener(player, 'playToEnd', () => {
    hasEnded.current = true;
    onWaiting?.(false);
    onProgress?.(player.duration, player.duration);
  });

  const stop = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEventListener(player, 'playingChange', () => {
    clearTimeout(stop.current);
    stop.current = setTimeout(() => {
      const isReady = source.current.resumeAt === undefined && player.status === 'readyToPlay';
      if (isReady && !isPaused && !hasEnded.current && !player.playing) onStopped?.();
    }, STOPPED_MS);
  });
  useEffect(() => () => clearTimeout(stop.current), [isPaused]);

  useImperativeHandle(
    ref,
    () => ({
      seek(seconds) {
        position.current = seconds;
        hasEnded.current = false;
        // What still loads begins there.
        if (source.current.resumeAt === undefined) jumpTo(player, seconds);
        else source.current.resumeAt = seconds;
        onSeek?.(seconds);
      },
    }),
    [player, onSeek],
  );
  return (
    <VideoView
      player={player}
      nativeControls={false}
      contentFit="contain"
      accessibilityIgnoresInvertColors
      style={style}
    />
  );
}
