import { useEffect, useEffectEvent, useRef, useState, type RefObject } from 'react';

import type { VideoHandle } from '../../../../platform/video';
import type { ContentDetailVodDto } from '../../../../wire/records/contentDetails';
import type { SpaceSummaryDto } from '../../../../wire/records/spaces';
import { logWatching, REPORT_MS, reportEnd, reportProgress } from './reports';
import { useResuming } from './useResuming';

/**
 * Watching a video: members go on where they stopped, and how far they are is reported. All times are whole seconds, so
 * that the controls are drawn again once a second at most.
 */
export function useWatching(
  content: ContentDetailVodDto,
  space: SpaceSummaryDto,
  player: RefObject<VideoHandle | null>,
) {
  const { id: lectureId, provider } = content;
  const [isWaiting, setWaiting] = useState(true);
  const [duration, setDuration] = useState<number>();
  const [position, setPosition] = useState(0);
  const [buffered, setBuffered] = useState(0);
  const [isPaused, setPaused] = useState(false);
  const [isSeeking, setSeeking] = useState(false);
  const [isCompleted, setCompleted] = useState(false);
  const mayPlay = useResuming(lectureId, !space.isAdmin, {
    onCompleted: () => setCompleted(true),
    onReached: (seconds) => seconds > farthest.current && seek(seconds),
  });
  /** What the player has said last; a drawing may lag behind it. */
  const reached = useRef(0);
  /** Nobody who has gone back to see something again is led away from it. */
  const farthest = useRef(0);

  const isTracked = provider.hasUserProgress && !space.isAdmin;
  const isRunning = mayPlay && !isPaused;
  const isPlaying = duration !== undefined && isRunning && space.isActive;
  const report = (tell: typeof reportProgress) => {
    if (isPlaying && isTracked && !isCompleted) tell(lectureId, { videoId: provider.id, time: reached.current });
  };
  const pause = () => {
    if (isPaused) return;
    report(reportProgress);
    setPaused(true);
  };

  const play = () => setPaused(false);

  const tellOfWatching = useEffectEvent(() => {
    report(reportProgress);
    if (isPlaying) logWatching(content, space.id);
  });
  const leave = useEffectEvent(() => report(reportProgress));
  useEffect(() => {
    const timer = setInterval(() => tellOfWatching(), REPORT_MS);
    return () => {
      clearInterval(timer);
      leave();
    };
  }, []);

  function seek(seconds: number) {
    setSeeking(true);
    setPosition(Math.min(seconds, duration ?? seconds));
    player.current?.seek(seconds);
  }

  return {
    duration,
    position,
    buffered,
    isPaused,
    isRunning,
    isWaiting: isWaiting || isSeeking || !mayPlay,
    isCompleted,
    /** Nobody skips what they are to see, the first time. */
    maySkip: !isTracked || isCompleted,
    seek,
    pause,
    play,
    togglePause: isPaused ? play : pause,
    /** What the player tells. */
    events: {
      onLoad(seconds: number) {
        setSeeking(false);
        // Another quality may be a moment shorter, and ends then.
        setDuration(Math.round(seconds));
      },
      onSeek: () => setSeeking(false),
      onProgress(seconds: number, bufferedUntil: number) {
        const now = Math.round(seconds);
        if (now === reached.current) return;
        reached.current = now;
        farthest.current = Math.max(farthest.current, now);
        setPosition(now);
        setBuffered(Math.round(bufferedUntil));
        if (now !== duration) return;
        report(reportEnd);
        setPaused(true);
        setCompleted(true);
      },
      onStopped: pause,
      onWaiting: setWaiting,
    },
  };
}

export type Watching = ReturnType<typeof useWatching>;
