import { useEffect, useEffectEvent, useState } from 'react';

import { ApiModule } from '../../../../api';
import { reportMistake } from '../../../../api/failures';
import { onReturn } from '../../../../services/now';
import type { LectureProgressDto } from '../../../../wire/records/lectureProgress';

const COMPLETED = 100;

/** Whoever waits longer would rather begin anew. */
const LONGEST_WAIT = 5000;

interface Past {
  onCompleted: () => void;
  /** Takes the second that somebody has reached before. */
  onReached: (seconds: number) => void;
}

/**
 * Asks how far somebody has been, and again when they come back to the app: they may have watched on with another device. False
 * until the video may play: one that plays already would jump.
 */
export function useResuming(lectureId: number, isAsked: boolean, { onCompleted, onReached }: Past) {
  const [mayPlay, setMayPlay] = useState(!isAsked);
  const learn = useEffectEvent(({ progress, maxPlayTime }: Partial<LectureProgressDto>, isBack: boolean) => {
    if (progress === COMPLETED) onCompleted();
    else if (maxPlayTime && (isBack || !mayPlay)) onReached(maxPlayTime);
  });
  useEffect(() => {
    if (!isAsked) return;
    const ask = (isBack = false) =>
      ApiModule.Lecture.GET_lecture_progress_me(lectureId)
        .then(({ data }) => learn(data ?? {}, isBack))
        .catch(reportMistake);
    const begin = () => setMayPlay(true);
    const timer = setTimeout(begin, LONGEST_WAIT);
    void ask().finally(begin);
    const stop = onReturn(() => void ask(true));
    return () => {
      clearTimeout(timer);
      stop();
    };
  }, [lectureId, isAsked]);
  return mayPlay;
}
